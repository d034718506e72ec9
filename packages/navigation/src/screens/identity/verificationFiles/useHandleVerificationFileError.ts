import { useStrings } from "core";
import { VerificationFileError } from "./verificationFiles";

/** Gives what tells the user why a file was refused. Who chose none needs no reason. */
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
