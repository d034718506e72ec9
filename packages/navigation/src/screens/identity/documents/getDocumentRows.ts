import type { AccountDocument, DocumentType } from "api";
import { AccountDocumentStatus, type TextTable } from "core";
import { ArrowRightSvg } from "ui/icons";
import { getDocumentBadge, getDocumentTypeName } from "./documentTexts";
import { UploadSpinner } from "./UploadSpinner";

interface Documents {
  readonly documentTypes: readonly DocumentType[];
  readonly documents: readonly AccountDocument[];
  isUploadingTo(type: DocumentType): boolean;
}

/** Lists the types of documents that the server accepts, each with the status of the user's document. */
export function getDocumentRows(state: Documents, strings: TextTable) {
  return state.documentTypes.map((type) => {
    const document = state.documents.find((candidate) => candidate.type === type);
    return {
      type,
      title: getDocumentTypeName(strings, type),
      badge: getDocumentBadge(document?.status, strings),
      Icon: state.isUploadingTo(type) ? UploadSpinner : ArrowRightSvg,
      /** Whether the user can add and remove files. This is possible until the document is sent for review. */
      isOpen: !document || document.status === AccountDocumentStatus.Uploaded,
    };
  });
}
