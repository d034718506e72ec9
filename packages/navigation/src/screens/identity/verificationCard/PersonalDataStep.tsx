/*
 * Shows the personal data form as step 1 and moves on to the address from its `onSaved` callback.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BodyTag } from "ui/cards";
import { useAppNavigation } from "../../../appNavigation";
import type { PersonalDataValue } from "../accountData";
import { PersonalForm } from "../personalData";
import { VerificationStepHeader } from "./VerificationStepHeader";

/**
 * The props are the values typed so far. Unlike `AddressStep`, this step doesn't create the form
 * state itself but leaves that to `PersonalForm`.
 */
export const PersonalDataStep = observer(function PersonalDataStep(typed: Partial<PersonalDataValue>) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  return (
    <>
      <VerificationStepHeader
        title={strings["profileSettingsScreen.verification.personInfo.title"]}
        number={1}
      />
      <BodyTag>
        <PersonalForm
          typed={typed}
          submitTestID="verif_next_btn_personal_info"
          onSaved={() => appNavigation.open("PromptResidentialAddress")}
        />
      </BodyTag>
    </>
  );
});
