export { useFileUpload } from "./useFileUpload";
export { useHandleVerificationFileError } from "./useHandleVerificationFileError";
export {
  getExtension,
  getVerificationFileFromCamera,
  getVerificationFileFromFs,
  getVerificationFileFromImageLibrary,
  VerificationFileError,
} from "./verificationFiles";
