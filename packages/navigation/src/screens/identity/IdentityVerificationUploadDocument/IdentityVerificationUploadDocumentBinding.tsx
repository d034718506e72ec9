/*
 * Shows the files of the document type that the route names, and opens the prompts that add or
 * delete a file. The document comes from the shared `accountDocumentManager`, so a change made
 * there by a prompt can appear here without being passed back. An upload error, in contrast,
 * arrives through the route's parameters.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { Button, ButtonVariant, SettingsPage } from "ui";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";
import { DocumentFiles } from "../documents";

/** The phone layout's screen for the files of one document. */
export const IdentityVerificationUploadDocumentBinding = observer(
  function IdentityVerificationUploadDocumentBinding({
    route,
  }: ScreenProps<"IdentityVerificationUploadDocument">) {
    const { accountDocumentManager } = useRoot();
    const strings = useStrings();
    const appNavigation = useAppNavigation();
    const { type = "", error } = route.params ?? {};
    useRetryUntilLoaded(
      useCallback(async () => {
        // The result is read from the manager after the refresh: an empty collection counts as
        // loaded, and only `undefined` doesn't.
        await accountDocumentManager.refresh();
        return accountDocumentManager.getAll() !== undefined;
      }, [accountDocumentManager]),
    );
    return (
      <SettingsPage>
        <DocumentFiles
          document={accountDocumentManager.getByType(type)}
          error={error}
          isUploading={accountDocumentManager.isUploading}
          uploadTestID="upload_files_btn"
          onUploadPress={() => {
            // The error of an earlier upload is cleared before the next attempt, or it would still
            // be in the route when the user comes back.
            appNavigation.saveInRoute({ error: undefined });
            appNavigation.open("PromptToChooseIdentityFile", { type });
          }}
          onDeletePress={(documentId, file) =>
            appNavigation.open("PromptToDeleteDocumentFile", { documentId, file })
          }
        >
          <Button
            testID="next_files_btn"
            variant={ButtonVariant.Primary}
            title={strings["profileSettingsScreen.nextButton"]}
            onPress={() => appNavigation.open("ListDocuments")}
          />
        </DocumentFiles>
      </SettingsPage>
    );
  },
);
