export { AccountDocumentManagerImpl } from "./AccountDocumentManager";
export { AccountDocumentRequestHelperImpl } from "./AccountDocumentRequestHelper";
export { AccountDocumentStoreImpl } from "./AccountDocumentStore";
export {
  AccountDocumentStatus,
  documentCanBeReviewed,
  fileCanBeUploadedForDocument,
  toUploadedDocumentFile,
  type UploadedDocumentFile,
  uriToFileData,
} from "./documentUpload";
