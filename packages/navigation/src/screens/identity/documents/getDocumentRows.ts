import type { AccountDocument, DocumentType } from "api";
import { AccountDocumentStatus, type TextTable } from "core";
import { getDocumentBadge, getDocumentTitle } from "./documentTexts";

interface Documents {
  readonly documentTypes: readonly DocumentType[];
  readonly documents: readonly AccountDocument[];
}

/** The kinds of documents that the server takes, and what it has of each. */
export function getDocumentRows({ documentTypes, documents }: Documents, strings: TextTable) {
  return documentTypes.map((type) => {
    const document = documents.find((candidate) => candidate.type === type);
    return {
      type,
      title: getDocumentTitle(strings, type),
      badge: getDocumentBadge(document?.status, strings),
      /** Files can be added and removed until the document is sent. */
      isOpen: !document || document.status === AccountDocumentStatus.Uploaded,
    };
  });
}
