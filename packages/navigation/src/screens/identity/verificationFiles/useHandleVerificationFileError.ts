import { useStrings } from "core";
import { VerificationFileError } from "./verificationFiles";

/**
 * Returns a function that explains why a file was rejected. The function returns `undefined` if no file was rejected.
 */
export function useHandleVerificationFileError(): (error?: VerificationFileError) => string | undefined {
  const strings = useStrings();
  return (error) => {
    switch (error) {
      case VerificationFileError.TOO_LARGE_FILE:
        return strings["validation.tooLargeFileSize"];
      case VerificationFileError.INCORRECT_FILE:
        return strings["profileSettingsScreen.verification.upload.errorformat"];
      default:
        return undefined;
    }
  };
}
