import { useAppNavigation } from "../../../appNavigation";
import { useFileUpload } from "./useFileUpload";

/**
 * Uploads a file, and then goes back to the list of the document's files. Also goes back if the user chooses no file.
 * If the app rejects the file before sending it, the list shows the reason.
 */
export function useUploadAndGoBack(type: string) {
  const appNavigation = useAppNavigation();
  return useFileUpload({
    type,
    onSent: appNavigation.back,
    onRefused: (error) => appNavigation.backWith("IdentityVerificationUploadDocument", { type, error }),
  });
}
