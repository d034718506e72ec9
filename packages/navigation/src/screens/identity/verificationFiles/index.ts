export { useFileUpload } from "./useFileUpload";
export { useHandleVerificationFileError } from "./useHandleVerificationFileError";
export { useUploadAndReturn } from "./useUploadAndReturn";
export {
  getFileExtension,
  getVerificationFileFromCamera,
  getVerificationFileFromFs,
  getVerificationFileFromImageLibrary,
  VerificationFileError,
} from "./verificationFiles";
