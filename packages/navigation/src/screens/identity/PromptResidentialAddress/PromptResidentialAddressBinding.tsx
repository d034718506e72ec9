/*
 * Shows the address form and opens the list of documents after saving.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { SettingsPage } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { AddressForm, useAddressForm } from "../address";

export const PromptResidentialAddressBinding = observer(function PromptResidentialAddressBinding({
  route: { params },
}: ScreenProps<"PromptResidentialAddress">) {
  const appNavigation = useAppNavigation();
  const form = useAddressForm({ typed: params, onSaved: () => appNavigation.open("ListDocuments") });
  const { setCountry } = form.formState;
  const country = params?.country;
  // The country list returns its choice as a route parameter while this screen may still be
  // mounted, so an effect has to copy it into the form. Without a choice, the form's country is
  // left alone.
  useEffect(() => {
    if (country !== undefined) {
      setCountry(country);
    }
  }, [country, setCountry]);
  return (
    <SettingsPage keyboardAvoiding>
      <AddressForm
        {...form}
        countryTestID="verif_adress_country_list"
        submitText="profileSettingsScreen.verification.address.submit"
        submitTestID="address_next_btn"
      />
    </SettingsPage>
  );
});
