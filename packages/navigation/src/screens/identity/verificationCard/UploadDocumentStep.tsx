/*
 * Connects one document's file list to the upload hook and to the route. The route supplies the
 * document type and the reason of the last rejection, and the binding state supplies the
 * documents. A rejected file is written back into the route as `error`, so the reason reaches
 * `DocumentFiles` as a route parameter.
 */
import { type RouteParams, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BodyTag } from "ui/cards";
import { StepHeader, useAppNavigation } from "../../../appNavigation";
import { DocumentFiles } from "../documents";
import { useAccountVerificationBindingState } from "../verification";
import { getVerificationFileFromFs, useFileUpload } from "../verificationFiles";

/** Shows the files of one document, and lets the user add and delete files. */
export const UploadDocumentStep = observer(function UploadDocumentStep({
  type,
  error,
}: Partial<RouteParams<"IDENTITY_VERIFICATION_UPLOAD_DOCUMENT_ROUTE">>) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { documents } = useAccountVerificationBindingState();
  // Without a `type` in the route, the first document is shown. If there are no documents, `find`
  // below matches nothing and `DocumentFiles` gets `undefined`.
  const shownType = type || (documents[0]?.type ?? "");
  const { upload, isUploading } = useFileUpload({
    type: shownType,
    onRefused: (reason) => appNavigation.saveInRoute({ error: reason }),
  });
  return (
    <>
      <StepHeader
        title={strings["profileSettingsScreen.verification.upload.title"]}
        backTestID="back_scrn_btn"
      />
      <BodyTag>
        <DocumentFiles
          document={documents.find((document) => document.type === shownType)}
          error={error}
          isUploading={isUploading}
          uploadTestID="documents_upload_btn"
          onUploadPress={() => {
            // Clear the last reason before asking for a file. No `onSent` is passed here, so after
            // a successful upload nothing else would remove it.
            appNavigation.saveInRoute({ error: undefined });
            void upload(getVerificationFileFromFs);
          }}
          onDeletePress={(documentId, file) =>
            appNavigation.open("PromptToDeleteDocumentFile", { documentId, file })
          }
        />
      </BodyTag>
    </>
  );
});
