import { useAppNavigation } from "../../../appNavigation";
import { useFileUpload } from "./useFileUpload";

/**
 * For screens that open on top of a document's files. Closes them after the upload, or returns to the files with the
 * reason why the new one was rejected.
 */
export function useUploadAndReturn(type: string) {
  const way = useAppNavigation();
  return useFileUpload({
    type,
    onSent: way.back,
    onRefused: (error) => way.backWith("IdentityVerificationUploadDocument", { type, error }),
  });
}
