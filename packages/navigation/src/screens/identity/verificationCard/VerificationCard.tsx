import { observer } from "mobx-react-lite";
import { type ComponentType, createContext, useContext } from "react";
import { SettingsCard, type StepViews } from "../../../way";
import { Verification } from "../overview";
import { DeleteFileQuestion } from "../PromptToDeleteDocumentFile";
import { type AccountVerificationBindingState, useAccountVerificationBindingState } from "../verification";
import { AddressStep } from "./AddressStep";
import { CountryStep } from "./CountryStep";
import { DocumentsStep } from "./DocumentsStep";
import { PersonalStep } from "./PersonalStep";
import type { StepProps } from "./StepProps";
import { UploadDocumentStep } from "./UploadDocumentStep";

const LoadedState = createContext<AccountVerificationBindingState | undefined>(undefined);

function withState<Params extends object>(Step: ComponentType<Params & StepProps>) {
  return function StepWithState(params: Params) {
    const state = useContext(LoadedState);
    return state && <Step {...params} state={state} />;
  };
}

const Overview = withState(Verification);

const STEPS: StepViews<"profileVerification" | "profileCountry"> = {
  LIST_PERSONAL_DATA_ROUTE: Overview,
  PROMPT_NAME_AND_BIRTHDATE_ROUTE: withState(PersonalStep),
  PROMPT_RESIDENTIAL_ADDRESS_ROUTE: withState(AddressStep),
  PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE: CountryStep,
  LIST_DOCUMENTS_ROUTE: withState(DocumentsStep),
  IDENTITY_VERIFICATION_UPLOAD_DOCUMENT_ROUTE: withState(UploadDocumentStep),
  PROMPT_TO_DELETE_DOCUMENT_FILE_ROUTE: DeleteFileQuestion,
};

/** Identity verification in the wide profile: the steps that are screens on the phone. */
export const VerificationCard = observer(function VerificationCard() {
  return (
    <LoadedState value={useAccountVerificationBindingState()}>
      <SettingsCard
        card="profileVerification"
        steps={STEPS}
        First={Overview}
        lists={["PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE"]}
      />
    </LoadedState>
  );
});
