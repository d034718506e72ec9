/*
 * Puts the question about deleting a file into a sheet and supplies its navigation.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { closeScreen, type PhoneScreenProps, QuestionSheet, replaceScreen } from "../../../way";
import { DeleteFileQuestion } from "./DeleteFileQuestion";

export const PromptToDeleteDocumentFileBinding = observer(function PromptToDeleteDocumentFileBinding(
  screen: PhoneScreenProps<"PromptToDeleteDocumentFile">,
) {
  const strings = useStrings();
  // Used for a finished deletion, a refusal and closing the sheet. Only a failure replaces the
  // sheet with the list of documents.
  const close = () => closeScreen(screen, "ListDocuments");
  return (
    <QuestionSheet title={strings["deleteIdentityUploadedDocument.title"]} onClose={close}>
      <DeleteFileQuestion
        {...screen.route.params}
        onDeleted={close}
        onFailed={() => replaceScreen(screen.navigation, "ListDocuments")}
        onBack={close}
      />
    </QuestionSheet>
  );
});
