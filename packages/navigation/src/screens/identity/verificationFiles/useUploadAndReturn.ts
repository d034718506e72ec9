import { useAppNavigation } from "../../../appNavigation";
import { useFileUpload } from "./useFileUpload";

/**
 * For screens that open on top of a document's files. Closes the screen after the upload. If the new file is rejected
 * or the user chooses none, returns to the files, which show the reason for a rejection.
 */
export function useUploadAndReturn(type: string) {
  const way = useAppNavigation();
  return useFileUpload({
    type,
    onSent: way.back,
    onRefused: (error) => way.backWith("IdentityVerificationUploadDocument", { type, error }),
  });
}
