/*
 * Asks for confirmation, deletes the file and reports the result through callbacks. It doesn't
 * navigate itself, so each layout can decide what follows.
 */
import { showError, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { ChangeQuestion, useOneAtATime } from "../../../parts";
import { useIsInView } from "../forms";

interface Props {
  documentId: string;
  file?: string;
  onDeleted: () => void;
  onFailed: () => void;
  onBack: () => void;
}

/** Fills the phone's sheet and the wide card. */
export const DeleteFileQuestion = observer(function DeleteFileQuestion({
  documentId,
  file = "",
  onDeleted,
  onFailed,
  onBack,
}: Props) {
  const root = useRoot();
  const strings = useStrings();
  const isInView = useIsInView();
  const [deleteFile, isSending] = useOneAtATime(async () => {
    const answer = await root.accountDocumentManager.deleteFiles(documentId, [file]);
    // The error is shown even if the user has left the question in the meantime.
    if (!answer.success) {
      showError(root, answer.left);
    }
    // This is checked after the request has finished, because the user may have left while it ran.
    // A callback would then navigate away from some other screen.
    if (isInView()) {
      (answer.success ? onDeleted : onFailed)();
    }
  });
  return (
    <ChangeQuestion
      yes={{ title: strings["deleteIdentityUploadedDocument.action.confirm"] }}
      no={{ title: strings["deleteIdentityUploadedDocument.action.cancel"] }}
      isSending={isSending}
      onConfirm={() => void deleteFile()}
      onBack={onBack}
    />
  );
});
