export { useFileUpload } from "./useFileUpload";
export { useHandleVerificationFileError } from "./useHandleVerificationFileError";
export { useUploadAndGoBack } from "./useUploadAndGoBack";
export {
  getFileExtension,
  getVerificationFileFromCamera,
  getVerificationFileFromFs,
  getVerificationFileFromImageLibrary,
  VerificationFileError,
} from "./verificationFiles";
