/*
 * Shows the files of one document and lets the user upload or delete them. The list comes from the
 * verification state, while the reason for a refused file is kept here until the next attempt.
 */
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { SettingsGroupTitle } from "ui";
import { BodyTag } from "ui/cards";
import { StepHeader, useWay } from "../../../way";
import { DocumentFiles, getDocumentTitle } from "../documents";
import { getVerificationFileFromFs, useFileUpload, type VerificationFileError } from "../verificationFiles";
import type { StepProps } from "./StepProps";

/** The files of one document. */
export const UploadDocumentStep = observer(function UploadDocumentStep({
  state,
  type,
}: StepProps & { type?: string }) {
  const strings = useStrings();
  const way = useWay();
  // An empty type falls back too, which ?? would not do. The first document in the state is used
  // then, and an empty string if there is none.
  const shownType = type || (state.documents[0]?.type ?? "");
  const title = getDocumentTitle(strings, shownType);
  const [error, setError] = useState<VerificationFileError>();
  const { upload, isUploading } = useFileUpload({ type: shownType, onRefused: setError });
  return (
    <>
      <StepHeader
        title={strings["profileSettingsScreen.verification.upload.title"]}
        backTestID="back_scrn_btn"
      />
      <BodyTag>
        {title !== "" && <SettingsGroupTitle first title={title} />}
        <DocumentFiles
          document={state.documents.find((document) => document.type === shownType)}
          error={error}
          isUploading={isUploading}
          uploadTestID="documents_upload_btn"
          onUploadPress={() => {
            // Cleared before the upload starts, so the old reason doesn't stand next to a newly
            // chosen file.
            setError(undefined);
            void upload(getVerificationFileFromFs);
          }}
          onDeletePress={(documentId, file) => way.open("PromptToDeleteDocumentFile", { documentId, file })}
        />
      </BodyTag>
    </>
  );
});
