import { getCurrencyCodeByAddressKind } from "common";
import {
  type AddressHistoryEntry,
  type CurrencyDescription,
  type Root,
  toCurrencyDescriptionFromCrypto,
} from "core";
import { makeObservable, observableRef, runInAction } from "mobx";

export interface QrCodeHistoryEntry {
  /** The text as it was scanned or followed. */
  id: string;
  address: string;
  createdAt: number;
  currency?: CurrencyDescription;
}

/** What the user scanned or followed, newest first. */
export class QrCodeHistoryState {
  private _records?: readonly AddressHistoryEntry[] = undefined;
  private _loads = 0;

  constructor(private readonly root: Root) {
    makeObservable<this, "_records" | "_loads">(this, { _records: observableRef, _loads: observableRef });
  }

  readonly getIsRefreshing = (): boolean => this._loads > 0 && this._records === undefined;

  /** Nothing until it is loaded. */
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

  readonly refresh = async (): Promise<void> => {
    this._count(1);
    const [records] = await Promise.all([
      this.root.addressHistoryRepository.getAll(),
      this.root.currencyStore.refreshCryptoCurrencies(),
    ]);
    runInAction(() => {
      this._records = records.success ? records.right : (this._records ?? []);
    });
    this._count(-1);
  };

  private _count(loads: number): void {
    runInAction(() => {
      this._loads += loads;
    });
  }
}
