import { device, type Either, error, UNKNOWN_ERROR, wrap } from "common";
import { showError, uriToFileData, useRoot } from "core";
import { useOneTaskAtATime } from "../../../parts";
import { findContentError, type VerificationFile, type VerificationFileError } from "./verificationFiles";

interface Props {
  type: string;
  /** The files show whether the server has it, even if its answer was lost. Who tries again without a look sends it twice. */
  onSent?: () => void;
  /** Before anything was sent. */
  onRefused: (reason: VerificationFileError) => void;
}

/** Gives nothing when there was no question to answer. */
type GetFile = () => Promise<Either<VerificationFile, VerificationFileError> | undefined>;

/** Takes a file from the user to the server. While one is on its way, also from another screen, no second one starts. */
export function useFileUpload({ type, onSent, onRefused }: Props) {
  const root = useRoot();
  const { accountDocumentManager } = root;

  const send = async ({ uri, fileName }: VerificationFile) => {
    const fileData = await wrap(() => uriToFileData(uri));
    // It shows the user's papers, and the server has it now or the user chooses again.
    void wrap(() => device.files.delete(uri));
    const fault = fileData.success ? findContentError(fileData.right) : undefined;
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
    if (accountDocumentManager.isUploading) {
      return;
    }
    const choice = await wrap(getFile);
    if (!choice.success) {
      // What the system says of it is nothing for users.
      showError(root, { kind: UNKNOWN_ERROR });
    } else if (choice.right?.success) {
      await send(choice.right.right);
    } else if (choice.right) {
      onRefused(choice.right.left);
    }
  });
  return { upload, isUploading: isBusy || accountDocumentManager.isUploading };
}
