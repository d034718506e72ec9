import type { AccountDocument, DocumentType } from "api";
import type { Either } from "common";
import type { AccountDocumentRequestHelperImpl } from "./AccountDocumentRequestHelper";
import type { AccountDocumentStoreImpl } from "./AccountDocumentStore";
import { documentCanBeReviewed } from "./documentRules";

/** What the screens of identity verification do with documents. */
export class AccountDocumentManagerImpl {
  constructor(
    private readonly root: { readonly accountDocumentStore: AccountDocumentStoreImpl },
    private readonly _requestHelper: AccountDocumentRequestHelperImpl,
  ) {}

  getAll(): readonly AccountDocument[] | undefined {
    return this.root.accountDocumentStore.getAll();
  }

  getById(id: string): AccountDocument | undefined {
    return this.root.accountDocumentStore.getById(id);
  }

  getByType(type: string): AccountDocument | undefined {
    return this.root.accountDocumentStore.getByType(type);
  }

  async refresh(): Promise<Either<AccountDocument[]>> {
    const documents = await this._requestHelper.getDocuments();
    if (documents.success) {
      this.root.accountDocumentStore.setAll(documents.right);
    }
    return documents;
  }

  uploadFile(filedata: string, type: DocumentType, filename?: string): Promise<Either<AccountDocument>> {
    return this._keep(this._requestHelper.uploadFile(filedata, type, filename));
  }

  deleteFiles(id: string, fileNames: string[]): Promise<Either<AccountDocument>> {
    return this._keep(this._requestHelper.deleteFiles(id, fileNames));
  }

  async sendDocumentsToReview(): Promise<Either<AccountDocument[]>> {
    const documents = this.getAll();
    if (!documents) {
      throw new Error("sendDocumentsToReview called before documents loaded");
    }
    const ids = documents.filter(documentCanBeReviewed).map(({ id }) => id);
    const sent = await this._requestHelper.sendDocumentsToReview(ids);
    if (sent.success) {
      sent.right.forEach(this.root.accountDocumentStore.update);
    }
    return sent;
  }

  private async _keep(change: Promise<Either<AccountDocument>>): Promise<Either<AccountDocument>> {
    const document = await change;
    if (document.success) {
      this.root.accountDocumentStore.update(document.right);
    }
    return document;
  }
}
