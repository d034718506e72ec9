/*
 * Asks whether to delete one file of a document, and deletes it once the user confirms. The result
 * decides where the user goes next.
 */
import { type RouteParams, showError, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { PromptStep, useAppNavigation, withRouteParams } from "../../../appNavigation";
import { ConfirmationPrompt, useOneTaskAtATime } from "../../../parts";

export const DeleteFileConfirmation = observer(function DeleteFileConfirmation({
  documentId,
  file,
}: RouteParams<"PROMPT_TO_DELETE_DOCUMENT_FILE_ROUTE">) {
  const root = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const [deleteFile, isSending] = useOneTaskAtATime(async () => {
    const answer = await root.accountDocumentManager.deleteFiles(documentId, [file]);
    // Success returns to the previous screen. A failure shows the error and puts the list of
    // documents in place of this question, so going back doesn't ask it again.
    if (answer.success) {
      appNavigation.back();
    } else {
      showError(root, answer.left);
      appNavigation.replace("ListDocuments");
    }
  });
  return (
    <PromptStep title={strings["deleteIdentityUploadedDocument.title"]} backTestID="back_scrn_btn">
      <ConfirmationPrompt
        yes={{ title: strings["deleteIdentityUploadedDocument.action.confirm"] }}
        no={{ title: strings["deleteIdentityUploadedDocument.action.cancel"] }}
        isSending={isSending}
        onConfirm={() => void deleteFile()}
        onBack={appNavigation.back}
      />
    </PromptStep>
  );
});

/**
 * The component takes the route's parameters as its props, so it needs this wrapper to serve as a
 * screen.
 */
export const PromptToDeleteDocumentFileBinding = withRouteParams(DeleteFileConfirmation);
