/*
 * Wraps the JSON-RPC calls that list, upload and change account documents. It keeps no state, so
 * the caller has to put the returned documents into the store. Deleting files and sending for
 * review use the same update call with different fields.
 */
import type { AccountDocument, OpaqueId } from "api";
import { type Either, type JsonRpcCaller, success } from "common";
import { AccountDocumentStatus, toUploadedDocumentFile } from "./documentUpload";

export class AccountDocumentRequestHelperImpl {
  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {}

  async getDocuments(): Promise<Either<AccountDocument[]>> {
    const documents = await this.root.tovrinWalletJsonRpcClient.call("accounts.documents.get.list", {});
    return documents.success ? success(documents.right.items) : documents;
  }

  uploadFile(filedata: string, type: string, filename?: string): Promise<Either<AccountDocument>> {
    return this.root.tovrinWalletJsonRpcClient.call(
      "accounts.documents.upload",
      toUploadedDocumentFile(filedata, type, filename),
    );
  }

  deleteFiles(id: OpaqueId, delete_files: string[]): Promise<Either<AccountDocument>> {
    return this.root.tovrinWalletJsonRpcClient.call("accounts.documents.update", { id, delete_files });
  }

  /** Fails if one of the documents can't be sent. */
  async sendDocumentsToReview(ids: OpaqueId[]): Promise<Either<AccountDocument[]>> {
    const status = AccountDocumentStatus.OnReview;
    // Starts all updates at once, so one failure doesn't stop the others: if the first of two
    // fails, the second document may still change on the server.
    const outcomes = await Promise.all(
      ids.map((id) => this.root.tovrinWalletJsonRpcClient.call("accounts.documents.update", { id, status })),
    );
    const documents: AccountDocument[] = [];
    for (const outcome of outcomes) {
      // Returns the first failure in the order of `ids` and drops the documents that did change.
      if (!outcome.success) {
        return outcome;
      }
      documents.push(outcome.right);
    }
    return success(documents);
  }
}
