/*
 * Holds the documents in one observable field and derives a lookup by id and a lookup by type from
 * it. Changes replace the array and never mutate it, because `observableRef` reacts only to a new
 * reference. The list is `undefined` until `setAll` runs and again after `reset`, which is
 * different from an empty list.
 */
import type { AccountDocument, OpaqueId } from "api";
import { actionBound, computed, makeObservable, observableRef } from "mobx";
import { AccountDocumentStatus } from "./documentUpload";

/** The user's identity documents, at most one of each type. */
export class AccountDocumentStoreImpl {
  private _documents?: readonly AccountDocument[];

  constructor() {
    // `update` has to be bound, because the manager passes it to `forEach` without its object.
    makeObservable<this, "_documents" | "_byId" | "_byType">(this, {
      _documents: observableRef,
      _byId: computed,
      _byType: computed,
      setAll: actionBound,
      update: actionBound,
      reset: actionBound,
    });
  }

  getAll(): readonly AccountDocument[] | undefined {
    return this._documents;
  }

  getById(id: OpaqueId): AccountDocument | undefined {
    return this._byId.get(id);
  }

  getByType(type: string): AccountDocument | undefined {
    return this._byType.get(type);
  }

  setAll(documents: readonly AccountDocument[]): void {
    this._documents = documents;
  }

  /** Updates the list with a document that the server has returned after a change. */
  update(document: AccountDocument): void {
    if (!this._byId.has(document.id)) {
      // Stays `undefined` if no list is loaded, so that one document doesn't pass for the whole
      // list.
      this._documents = this._documents && [...this._documents, document];
    } else if (document.status === AccountDocumentStatus.Deleted) {
      this._documents = this._documents?.filter(({ id }) => id !== document.id);
    } else {
      this._documents = this._documents?.map((current) => (current.id === document.id ? document : current));
    }
  }

  reset(): void {
    this._documents = undefined;
  }

  private get _byId(): ReadonlyMap<OpaqueId, AccountDocument> {
    return new Map(this._documents?.map((document) => [document.id, document]));
  }

  private get _byType(): ReadonlyMap<string, AccountDocument> {
    return new Map(this._documents?.map((document) => [document.type, document]));
  }
}
