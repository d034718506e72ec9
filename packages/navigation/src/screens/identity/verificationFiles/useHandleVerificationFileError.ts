import { useStrings } from "core";
import { VerificationFileError } from "./verificationFiles";

/** Returns a function that explains why a file was rejected. It returns `undefined` if the user simply chose none. */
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
