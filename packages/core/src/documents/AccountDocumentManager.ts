import type { AccountDocument } from "api";
import { CANCELLATION_ERROR, type Either, error } from "common";
import { action, makeObservable, observableRef } from "mobx";
import type { AppStateHelperService } from "../auth";
import type { AccountDocumentRequestHelperImpl } from "./AccountDocumentRequestHelper";
import type { AccountDocumentStoreImpl } from "./AccountDocumentStore";
import { documentCanBeReviewed } from "./documentRules";

/** What the screens of identity verification do with documents. */
export class AccountDocumentManagerImpl {
  /** The type of each file that is on its way. */
  private _uploads: readonly string[] = [];
  private _changes = 0;

  constructor(
    private readonly root: {
      readonly accountDocumentStore: AccountDocumentStoreImpl;
      readonly appStateHelper: Pick<AppStateHelperService, "waitUntilReady">;
    },
    private readonly _requestHelper: AccountDocumentRequestHelperImpl,
  ) {
    makeObservable<this, "_uploads" | "_setUploads">(this, { _uploads: observableRef, _setUploads: action });
  }

  /** Observable. A file is on its way, or waits for a connection, whatever became of the screen that sent it. */
  get isUploading(): boolean {
    return this._uploads.length > 0;
  }

  isUploadingTo(type: string): boolean {
    return this._uploads.includes(type);
  }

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
    const changes = this._changes;
    const documents = await this._requestHelper.getDocuments();
    if (documents.success) {
      if (changes !== this._changes) {
        // The server may have written the list before it took the file.
        return this.refresh();
      }
      this.root.accountDocumentStore.setAll(documents.right);
    }
    return documents;
  }

  async uploadFile(filedata: string, type: string, filename?: string): Promise<Either<AccountDocument>> {
    this._setUploads([...this._uploads, type]);
    // While the user chose it, the app lay in the background and may have lost its connection.
    const document = (await this.root.appStateHelper.waitUntilReady())
      ? await this._keep(this._requestHelper.uploadFile(filedata, type, filename))
      : error({ kind: CANCELLATION_ERROR });
    this._setUploads(this._uploads.toSpliced(this._uploads.indexOf(type), 1));
    return document;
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

  private _setUploads(uploads: readonly string[]): void {
    this._uploads = uploads;
  }

  private async _keep(change: Promise<Either<AccountDocument>>): Promise<Either<AccountDocument>> {
    const document = await change;
    if (document.success) {
      this._changes += 1;
      this.root.accountDocumentStore.update(document.right);
    }
    return document;
  }
}
