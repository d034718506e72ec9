export { IdentityVerificationUploadDocumentBinding } from "./IdentityVerificationUploadDocumentBinding";
