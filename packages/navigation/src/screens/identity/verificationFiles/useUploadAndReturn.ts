import { useAppNavigation } from "../../../appNavigation";
import { useFileUpload } from "./useFileUpload";

/** For what opens over the files of a document. Leads back to them with the new one, or with what is wrong about it. */
export function useUploadAndReturn(type: string) {
  const way = useAppNavigation();
  return useFileUpload({
    type,
    onSent: way.back,
    onRefused: (error) => way.backWith("IdentityVerificationUploadDocument", { type, error }),
  });
}
