import { device, type Either, error, UNKNOWN_ERROR, wrap } from "common";
import { showError, uriToFileData, useRoot } from "core";
import { useOneTaskAtATime } from "../../../parts";
import { getFileContentError, type VerificationFile, type VerificationFileError } from "./verificationFiles";

interface Props {
  type: string;
  /**
   * Called if the server has accepted the file, or if the server's answer was lost and the file may have arrived. In
   * both cases, show the uploaded files, so that the user doesn't send the same file twice.
   */
  onSent?: () => void;
  /** Called if the user chose no file, or if the file is rejected before it is sent. */
  onRefused: (reason: VerificationFileError) => void;
}

/** Resolves to `undefined` if the app couldn't ask the user for a file. */
type GetFile = () => Promise<Either<VerificationFile, VerificationFileError> | undefined>;

/**
 * Returns `upload`, which asks the user for a file and sends it. Disable the button while `isUploading` is true. This
 * includes uploads that were started on another screen.
 */
export function useFileUpload({ type, onSent, onRefused }: Props) {
  const root = useRoot();
  const { accountDocumentManager } = root;

  const send = async ({ uri, fileName }: VerificationFile) => {
    const fileData = await wrap(() => uriToFileData(uri));
    // Don't keep the app's copy of the file, because it shows the user's documents. If the upload fails, the user
    // chooses the file again.
    void wrap(() => device.files.delete(uri));
    const fault = fileData.success ? getFileContentError(fileData.right) : undefined;
    if (fault !== undefined) {
      onRefused(fault);
      return;
    }
    const answer: Either<unknown> = fileData.success
      ? await accountDocumentManager.uploadFile(fileData.right, type, fileName)
      : error({ kind: UNKNOWN_ERROR });
    if (!answer.success) {
      showError(root, answer.left);
    }
    if (answer.success || answer.left.unansweredCall === "sent") {
      onSent?.();
    }
  };

  const [upload, isBusy] = useOneTaskAtATime(async (getFile: GetFile) => {
    const choice = await wrap(getFile);
    if (!choice.success) {
      // Show a general message, because the system's own error message isn't meant for users.
      showError(root, { kind: UNKNOWN_ERROR });
    } else if (choice.right?.success) {
      await send(choice.right.right);
    } else if (choice.right) {
      onRefused(choice.right.left);
    }
  });
  return { upload, isUploading: isBusy || accountDocumentManager.isUploading };
}
