import { useAppNavigation } from "../../../appNavigation";
import { useFileUpload } from "./useFileUpload";

/**
 * Uploads a file, and then returns to the list of the document's files. Also returns if the user chooses no file, or if
 * the file is rejected before it is sent. In the second case, the list shows the reason.
 */
export function useUploadAndReturn(type: string) {
  const way = useAppNavigation();
  return useFileUpload({
    type,
    onSent: way.back,
    onRefused: (error) => way.backWith("IdentityVerificationUploadDocument", { type, error }),
  });
}
