/*
 * Gives `SettingsCard` the component for each route of the identity verification, so that the
 * steps replace each other inside one card.
 */
import { SettingsCard, type StepViews } from "../../../appNavigation";
import { Verification } from "../overview";
import { DeleteFileConfirmation } from "../PromptToDeleteDocumentFile";
import { AddressStep } from "./AddressStep";
import { CountryStep } from "./CountryStep";
import { DocumentsStep } from "./DocumentsStep";
import { PersonalDataStep } from "./PersonalDataStep";
import { UploadDocumentStep } from "./UploadDocumentStep";

/**
 * The prompt to delete a file is a step too, because `UploadDocumentStep` opens it by navigation
 * and the card has to show it.
 */
const STEPS: StepViews<"profileVerification" | "profileCountry"> = {
  LIST_PERSONAL_DATA_ROUTE: Verification,
  PROMPT_NAME_AND_BIRTHDATE_ROUTE: PersonalDataStep,
  PROMPT_RESIDENTIAL_ADDRESS_ROUTE: AddressStep,
  PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE: CountryStep,
  LIST_DOCUMENTS_ROUTE: DocumentsStep,
  IDENTITY_VERIFICATION_UPLOAD_DOCUMENT_ROUTE: UploadDocumentStep,
  PROMPT_TO_DELETE_DOCUMENT_FILE_ROUTE: DeleteFileConfirmation,
};

/**
 * The identity verification on the profile page of the wide layout. In the phone layout, its steps are separate
 * screens.
 */
export function VerificationCard() {
  // `Verification` is both the first view and the view of `LIST_PERSONAL_DATA_ROUTE`, so change
  // both places together.
  return (
    <SettingsCard
      card="profileVerification"
      steps={STEPS}
      First={Verification}
      lists={["PROMPT_IDENTITY_VERIFICATION_ADDRESS_ROUTE"]}
    />
  );
}
