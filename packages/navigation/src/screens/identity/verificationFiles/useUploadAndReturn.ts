import { useAppNavigation } from "../../../appNavigation";
import { useFileUpload } from "./useFileUpload";

/**
 * Uploads a file from a screen on top of a document's files, and then closes that screen. Also closes it if the user
 * chooses no file, or if the file is rejected. The document's files then show the reason for the rejection.
 */
export function useUploadAndReturn(type: string) {
  const way = useAppNavigation();
  return useFileUpload({
    type,
    onSent: way.back,
    onRefused: (error) => way.backWith("IdentityVerificationUploadDocument", { type, error }),
  });
}
