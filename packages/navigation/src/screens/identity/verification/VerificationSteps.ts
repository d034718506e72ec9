/** What the card of the wide profile shows. */
export enum VerificationSteps {
  Start,
  PersonalInfoNameStep,
  Address,
  SelectCountry,
  DocumentsStep,
  AddDocumentKindStep,
  UploadDocumentStep,
  RemoveUploadedDocumentStep,
}
