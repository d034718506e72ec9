import type { AccountDocument, DocumentType, OpaqueId } from "api";
import { compact, type Either, type ErrorObject, error, success } from "common";
import type { Root, TextKey } from "core";
import { makeObservable, observableRef, runInAction } from "mobx";
import {
  type AccountDataRecord,
  type AccountDataRequestHelperImpl,
  AccountDataType,
  type AddressDataRecord,
  type AddressDataValue,
  dataCanBeReviewed,
  type PersonalDataRecord,
  type PersonalDataValue,
} from "../accountData";

type VerificationRoot = Pick<Root, "accountDocumentManager" | "accountDocumentTypeManager" | "flashMessage">;

/** The state of the identity verification: the user's personal data, address and documents. */
export class AccountVerificationBindingState {
  private _isLoaded = false;
  private _personalData?: PersonalDataRecord = undefined;
  private _addressData?: AddressDataRecord = undefined;

  constructor(
    private readonly root: VerificationRoot,
    private readonly _requestHelper: AccountDataRequestHelperImpl,
  ) {
    makeObservable<this, "_isLoaded" | "_personalData" | "_addressData">(this, {
      _isLoaded: observableRef,
      _personalData: observableRef,
      _addressData: observableRef,
    });
  }

  /**
   * Whether the personal data and the address have been loaded. Until then, it isn't known whether the user has entered
   * any.
   */
  get isLoaded(): boolean {
    return this._isLoaded;
  }

  get personalData(): PersonalDataRecord | undefined {
    return this._personalData;
  }

  get addressData(): AddressDataRecord | undefined {
    return this._addressData;
  }

  /**
   * The types of documents that the server accepts. Stays empty until the user's documents have been loaded, too,
   * because each type is shown together with the status of the user's document.
   */
  get documentTypes(): readonly DocumentType[] {
    const { accountDocumentManager, accountDocumentTypeManager } = this.root;
    return (accountDocumentManager.getAll() && accountDocumentTypeManager.getAll()) ?? [];
  }

  get documents(): readonly AccountDocument[] {
    return this.root.accountDocumentManager.getAll() ?? [];
  }

  isUploadingTo(type: DocumentType): boolean {
    return this.root.accountDocumentManager.isUploadingTo(type);
  }

  /**
   * Loads the personal data and the address. Call this before saving them, so that existing data is updated instead of
   * created again.
   */
  async load(): Promise<Either<void>> {
    const records = await this._requestHelper.getAll();
    if (!records.success) {
      return records;
    }
    runInAction(() => {
      this._personalData = records.right.personal;
      this._addressData = records.right.address;
      this._isLoaded = true;
    });
    return success();
  }

  /** Loads everything, or keeps the earlier data if this fails. Returns `false` if a part has never been loaded. */
  readonly refresh = async (): Promise<boolean> => {
    const { accountDocumentManager, accountDocumentTypeManager } = this.root;
    await Promise.all([accountDocumentTypeManager.refresh(), accountDocumentManager.refresh(), this.load()]);
    return this._isLoaded && !!accountDocumentTypeManager.getAll() && !!accountDocumentManager.getAll();
  };

  savePersonalData(value: PersonalDataValue): Promise<Either<AccountDataRecord>> {
    return this._keep(this._requestHelper.savePersonalData(this.personalData?.id, value));
  }

  /**
   * Saves the address, which is optional. Sends nothing if the user has never entered an address and leaves all fields
   * empty.
   */
  async saveAddressData(value: AddressDataValue): Promise<Either<AccountDataRecord | undefined>> {
    if (!this.addressData && !Object.values(value).some(Boolean)) {
      return success(undefined);
    }
    return this._keep(this._requestHelper.saveAddressData(this.addressData?.id, value));
  }

  /** `fileData` is the whole file as base64. */
  uploadFile(
    fileData: string,
    documentType: DocumentType,
    fileName: string,
  ): Promise<Either<AccountDocument>> {
    return this.root.accountDocumentManager.uploadFile(fileData, documentType, fileName);
  }

  readonly deleteFile = (documentId: OpaqueId, fileName: string): Promise<Either<AccountDocument>> =>
    this.root.accountDocumentManager.deleteFiles(documentId, [fileName]);

  /**
   * Sends all data and documents that still need a review. If something is missing, tells the user what it is, and
   * returns a failure without an `ErrorObject`.
   */
  readonly sendToReview = async (): Promise<Either<void, ErrorObject | undefined>> => {
    const known = await this.load();
    if (!known.success) {
      return known;
    }
    if (!this.personalData) {
      return this._refuse("validationError.enterName");
    }
    if (this.documents.length === 0) {
      return this._refuse("validationError.uploadDocument");
    }
    const data = compact([this.personalData, this.addressData]).filter(dataCanBeReviewed);
    const outcomes = await Promise.all([
      ...data.map(({ id }) => this._keep(this._requestHelper.sendToReview(id))),
      this.root.accountDocumentManager.sendDocumentsToReview(),
    ]);
    return outcomes.find((outcome) => !outcome.success) ?? success();
  };

  private async _keep(change: Promise<Either<AccountDataRecord>>): Promise<Either<AccountDataRecord>> {
    const saved = await change;
    if (saved.success) {
      runInAction(() => {
        if (saved.right.type === AccountDataType.Personal) {
          this._personalData = saved.right;
        } else {
          this._addressData = saved.right;
        }
      });
    }
    return saved;
  }

  private _refuse(title: TextKey): Either<never, undefined> {
    this.root.flashMessage.showMessage({ title, variant: "danger" });
    return error(undefined);
  }
}
