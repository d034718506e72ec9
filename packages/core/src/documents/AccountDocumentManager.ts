import type { AccountDocument, OpaqueId } from "api";
import { CANCELLATION_ERROR, type Either, error } from "common";
import { action, makeObservable, observableRef } from "mobx";
import type { AppStateHelperService } from "../auth";
import type { AccountDocumentRequestHelperImpl } from "./AccountDocumentRequestHelper";
import type { AccountDocumentStoreImpl } from "./AccountDocumentStore";
import { documentCanBeReviewed } from "./documentUpload";

/** Manages the documents with which users verify their identity. */
export class AccountDocumentManagerImpl {
  /** The document type of every upload in progress. */
  private _uploads: readonly string[] = [];

  constructor(
    private readonly root: {
      readonly accountDocumentStore: AccountDocumentStoreImpl;
      readonly appStateHelper: Pick<AppStateHelperService, "waitUntilReady">;
    },
    private readonly _requestHelper: AccountDocumentRequestHelperImpl,
  ) {
    makeObservable<this, "_uploads" | "_setUploads">(this, { _uploads: observableRef, _setUploads: action });
  }

  /** Whether an upload is in progress or waiting for a connection, even if the user has left the screen. */
  get isUploading(): boolean {
    return this._uploads.length > 0;
  }

  isUploadingTo(type: string): boolean {
    return this._uploads.includes(type);
  }

  getAll(): readonly AccountDocument[] | undefined {
    return this.root.accountDocumentStore.getAll();
  }

  getById(id: OpaqueId): AccountDocument | undefined {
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

  async uploadFile(filedata: string, type: string, filename?: string): Promise<Either<AccountDocument>> {
    this._setUploads([...this._uploads, type]);
    // Wait for the connection, which the app may have lost in the background while the user was choosing the file.
    const document = (await this.root.appStateHelper.waitUntilReady())
      ? await this._applyChange(this._requestHelper.uploadFile(filedata, type, filename))
      : error({ kind: CANCELLATION_ERROR });
    this._setUploads(this._uploads.toSpliced(this._uploads.indexOf(type), 1));
    return document;
  }

  deleteFiles(id: OpaqueId, fileNames: string[]): Promise<Either<AccountDocument>> {
    return this._applyChange(this._requestHelper.deleteFiles(id, fileNames));
  }

  async sendDocumentsToReview(): Promise<Either<AccountDocument[]>> {
    const documents = this.getAll();
    if (!documents) {
      throw new Error("sendDocumentsToReview called before documents loaded");
    }
    const ids = documents.filter(documentCanBeReviewed).map(({ id }) => id);
    return this._applyChange(this._requestHelper.sendDocumentsToReview(ids));
  }

  private _setUploads(uploads: readonly string[]): void {
    this._uploads = uploads;
  }

  private async _applyChange<Changed extends AccountDocument | AccountDocument[]>(
    change: Promise<Either<Changed>>,
  ): Promise<Either<Changed>> {
    const answer = await change;
    if (answer.success) {
      [answer.right].flat().forEach(this.root.accountDocumentStore.update);
    } else {
      // The server may have changed some of the documents, or its answer may have been lost.
      void this.refresh();
    }
    return answer;
  }
}
