import { type Route, RouteKind, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { SettingsGroupTitle } from "ui";
import { DocumentFiles, getDocumentTitle } from "../documents";
import type { AccountVerificationBindingState } from "../verification";
import { getVerificationFileFromFs, useFileUpload, type VerificationFileError } from "../verificationFiles";
import { StepCard } from "./StepCard";

interface Props {
  state: AccountVerificationBindingState;
  /** A link need not name one. */
  type?: string;
  goTo: (step: Route) => void;
}

/** The files of one document. */
export const UploadDocumentStep = observer(function UploadDocumentStep({ state, type, goTo }: Props) {
  const strings = useStrings();
  const shownType = type || (state.documents[0]?.type ?? "");
  const title = getDocumentTitle(strings, shownType);
  const [error, setError] = useState<VerificationFileError>();
  const { upload, isUploading } = useFileUpload({ type: shownType, onRefused: setError });
  return (
    <StepCard
      title={strings["profileSettingsScreen.verification.upload.title"]}
      backTestID="back_scrn_btn"
      onBack={() => goTo({ kind: RouteKind.LIST_DOCUMENTS_ROUTE })}
    >
      {title !== "" && <SettingsGroupTitle first title={title} />}
      <DocumentFiles
        document={state.documents.find((document) => document.type === shownType)}
        error={error}
        isUploading={isUploading}
        uploadTestID="documents_upload_btn"
        onUploadPress={() => {
          setError(undefined);
          void upload(getVerificationFileFromFs);
        }}
        onDeletePress={(documentId, file) =>
          goTo({ kind: RouteKind.PROMPT_TO_DELETE_DOCUMENT_FILE_ROUTE, params: { documentId, file } })
        }
      />
    </StepCard>
  );
});
