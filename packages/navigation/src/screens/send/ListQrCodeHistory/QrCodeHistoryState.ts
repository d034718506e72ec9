import { getCurrencyCodeByAddressKind } from "common";
import {
  type AddressHistoryEntry,
  type CurrencyDescription,
  type Root,
  toCurrencyDescriptionFromCrypto,
} from "core";
import { makeObservable, observableRef, runInAction } from "mobx";

export interface QrCodeHistoryEntry {
  /** The text of the QR code or payment link, as it is stored in the history. */
  id: string;
  address: string;
  createdAt: number;
  currency?: CurrencyDescription;
}

/** The scanned QR codes and opened payment links, newest first. */
export class QrCodeHistoryState {
  private _records?: readonly AddressHistoryEntry[] = undefined;
  private _isPulled = false;

  constructor(private readonly root: Root) {
    makeObservable<this, "_records" | "_isPulled">(this, {
      _records: observableRef,
      _isPulled: observableRef,
    });
  }

  readonly getIsRefreshing = (): boolean => this._isPulled || this._records === undefined;

  /** `undefined` until the history has been loaded. */
  get entries(): QrCodeHistoryEntry[] | undefined {
    const { addressParser, currencyStore } = this.root;
    return this._records?.map(({ address: text, updatedAt }) => {
      const { address, kind } = addressParser.parse(text);
      const crypto = currencyStore.getCryptoCurrency(kind && getCurrencyCodeByAddressKind(kind));
      return {
        id: text,
        address,
        createdAt: updatedAt,
        currency: crypto && toCurrencyDescriptionFromCrypto(crypto),
      };
    });
  }

  readonly load = async (): Promise<void> => {
    const [records] = await Promise.all([
      this.root.addressHistoryRepository.getAll(),
      this.root.currencyStore.refreshCryptoCurrencies(),
    ]);
    runInAction(() => {
      this._records = records.success ? records.right : (this._records ?? []);
    });
  };

  /** Call this when the user pulls the list down. */
  readonly refresh = async (): Promise<void> => {
    this._setPulled(true);
    await this.load();
    this._setPulled(false);
  };

  private _setPulled(isPulled: boolean): void {
    runInAction(() => {
      this._isPulled = isPulled;
    });
  }
}
