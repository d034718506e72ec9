import type { AccountDocument, JsonRpcParams } from "api";
import { device } from "common";

const MAX_FILES = 3;

export const AccountDocumentStatus = {
  /** The document hasn't been sent for review yet. */
  Uploaded: "uploaded",
  OnReview: "on_review",
  Verified: "verified",
  /** The user can send the document again. */
  Failed: "failed",
  Deleted: "deleted",
} as const satisfies Record<string, AccountDocument["status"]>;
export type AccountDocumentStatus = AccountDocument["status"];

export type UploadedDocumentFile = JsonRpcParams<"accounts.documents.upload">;

export function documentCanBeReviewed({ status }: Pick<AccountDocument, "status">): boolean {
  return status === AccountDocumentStatus.Uploaded || status === AccountDocumentStatus.Failed;
}

export function fileCanBeUploadedForDocument({ files }: { files?: readonly unknown[] | null }): boolean {
  return (files?.length ?? 0) < MAX_FILES;
}

export function toUploadedDocumentFile(
  filedata: string,
  type: string,
  filename?: string,
): UploadedDocumentFile {
  // Cast the type, because it may come from a link, which can contain any text. The server rejects unknown types.
  return { filedata, document_type: type as UploadedDocumentFile["document_type"], filename };
}

/** Returns the whole file as base64. */
export function uriToFileData(uri: string): Promise<string> {
  return device.files.readBase64(uri);
}
