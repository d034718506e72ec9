/*
 * Shows the address form as step 2 and opens the documents list from the form's `onSaved`
 * callback.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BodyTag } from "ui/cards";
import { useAppNavigation } from "../../../appNavigation";
import type { AddressDataValue } from "../accountData";
import { AddressForm, useAddressForm } from "../address";
import { VerificationStepHeader } from "./VerificationStepHeader";

/**
 * The props themselves are the part of the address that is already typed. They are passed on as
 * the form's starting values, so an address handed to this step isn't lost.
 */
export const AddressStep = observer(function AddressStep(typed: Partial<AddressDataValue>) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const form = useAddressForm({ typed, onSaved: () => appNavigation.open("ListDocuments") });
  return (
    <>
      <VerificationStepHeader
        title={strings["profileSettingsScreen.verification.address.title"]}
        number={2}
      />
      <BodyTag>
        <AddressForm
          {...form}
          countryTestID="verif_address_country_list"
          submitText="profileSettingsScreen.nextButton"
          submitTestID="verif_next_btn_address"
        />
      </BodyTag>
    </>
  );
});
