import type { DocumentType } from "api";
import { AccountDocumentStatus, type TextTable } from "core";
import { DocumentButtonBadgeVariant } from "../verificationRow";

export function getDocumentStrings(strings: TextTable): ReadonlyMap<string, string> {
  return new Map<DocumentType, string>([
    ["passport", strings["accountDocumentType.passport"]],
    ["id_card", strings["accountDocumentType.id_card"]],
    ["utility_bill", strings["accountDocumentType.utility_bill"]],
    ["other", strings["accountDocumentType.other"]],
  ]);
}

/** Returns the name of a type of document, or an empty text if this version of the app doesn't know the type. */
export function getDocumentTypeName(strings: TextTable, type = ""): string {
  return getDocumentStrings(strings).get(type) ?? "";
}

/** Returns the badge that shows how far the review of a document is. */
export function getDocumentBadge(status: AccountDocumentStatus | undefined, strings: TextTable) {
  switch (status) {
    case AccountDocumentStatus.Verified:
      return {
        text: strings["profileSettingsScreen.verification.identityDocument.status.verified"],
        kind: DocumentButtonBadgeVariant.Success,
      };
    case AccountDocumentStatus.OnReview:
      return {
        text: strings["profileSettingsScreen.verification.identityDocument.status.waiting"],
        kind: DocumentButtonBadgeVariant.Warning,
      };
    case AccountDocumentStatus.Uploaded:
      return {
        text: strings["profileSettingsScreen.verification.identityDocument.status.uploaded"],
        kind: DocumentButtonBadgeVariant.Success,
      };
    default:
      return undefined;
  }
}
