/*
 * Draws the address fields inside the shared account data form. The values and setters come from
 * the form state that useAddressForm returns, so the component keeps nothing itself. The country
 * is chosen on another screen, and the other three fields are typed here.
 */
import { type TextKey, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { Input } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { AccountDataForm } from "../forms";
import { SelectCountry } from "./SelectCountry";
import type { useAddressForm } from "./useAddressForm";

/**
 * These limits go to the inputs as maxLength, so they restrict typing and show no error.
 */
const CITY_NAME_LENGTH = 100;
const STREET_NAME_LENGTH = 200;
const ADDRESS_INDEX_LENGTH = 30;

/**
 * Extends what the hook returns, so a caller can spread that result into the component. The hook
 * is imported as a type, because just its return type is needed.
 */
interface Props extends ReturnType<typeof useAddressForm> {
  countryTestID: string;
  submitText: TextKey;
  submitTestID: string;
}

/** Asks for the address. All fields are optional. */
export const AddressForm = observer(function AddressForm({
  formState,
  isSaving,
  handleSubmit,
  countryTestID,
  submitText,
  submitTestID,
}: Props) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  // Opening the list of countries passes on what has been typed so far, so the values travel with
  // the navigation. An observer is needed here, because the fields read their text from the form
  // state on each render.
  return (
    <AccountDataForm
      text="profileSettingsScreen.addressForm.description"
      submitText={submitText}
      submitTestID={submitTestID}
      isSaving={isSaving}
      onSubmit={handleSubmit}
    >
      <SelectCountry
        testID={countryTestID}
        value={formState.country}
        onPress={() => appNavigation.open("PromptIdentityVerificationAddress", formState.typed)}
      />
      <Input
        testID="verif_address_city"
        placeholder={strings["profileSettingsScreen.verification.address.city"]}
        maxLength={CITY_NAME_LENGTH}
        value={formState.city}
        onChangeText={formState.setCity}
      />
      <Input
        testID="verif_address_street"
        placeholder={strings["profileSettingsScreen.verification.address.street"]}
        autoComplete="street-address"
        maxLength={STREET_NAME_LENGTH}
        value={formState.street}
        onChangeText={formState.setStreet}
      />
      <Input
        testID="verif_address_zip"
        placeholder={strings["profileSettingsScreen.verification.address.index"]}
        autoComplete="postal-code"
        maxLength={ADDRESS_INDEX_LENGTH}
        value={formState.index}
        onChangeText={formState.setIndex}
      />
    </AccountDataForm>
  );
});
