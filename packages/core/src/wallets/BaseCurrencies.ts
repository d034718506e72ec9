import { type Rate, RateHistoryPeriod, type RatePoint } from "api";
import type { CurrenciesRateHistoryStoreImpl, CurrenciesRateStoreService, CurrencyStoreImpl } from "common";
import { computed, makeObservable } from "mobx";
import type { AccountStoreService } from "../account";
import { type CurrencyDescription, toCurrencyDescriptionFromFiat } from "./currencyDescriptions";
import { getHistoryFromResponse } from "./WalletsState/getHistoryFromResponse";

export interface BaseCurrenciesRoot {
  readonly accountStore: Pick<AccountStoreService, "account">;
  readonly currencyStore: Pick<CurrencyStoreImpl, "getFiatCurrency">;
  readonly currenciesRateStore: Pick<CurrenciesRateStoreService, "getRate">;
  readonly currenciesRateHistoryStore: Pick<CurrenciesRateHistoryStoreImpl, "getLatestHistoryRes">;
}

/** The coin and the fiat currency that the user counts in, and what other coins cost in them. */
export class BaseCurrencies {
  constructor(private readonly root: BaseCurrenciesRoot) {
    makeObservable(this, { crypto: computed, fiat: computed, fiatCurrency: computed });
  }

  get crypto(): string | undefined {
    return this.root.accountStore.account?.base_crypto;
  }

  get fiat(): string | undefined {
    return this.root.accountStore.account?.base_fiat;
  }

  get fiatCurrency(): CurrencyDescription | undefined {
    const currency = this.root.currencyStore.getFiatCurrency(this.fiat);
    return currency && toCurrencyDescriptionFromFiat(currency);
  }

  getRateInCrypto(code: string): Rate | undefined {
    return this._getRate(code, this.crypto);
  }

  /** Nothing while the fiat currency is unknown: a price without its currency would mean nothing. */
  getRateInFiat(code: string): Rate | undefined {
    return this._getRate(code, this.fiatCurrency?.code);
  }

  /** What one coin cost during the last month, in the fiat currency. */
  getRateHistory(code: string): RatePoint[] | undefined {
    const { fiat, root } = this;
    return fiat === undefined
      ? undefined
      : getHistoryFromResponse(
          root.currenciesRateHistoryStore.getLatestHistoryRes(code, fiat, RateHistoryPeriod.Month),
        );
  }

  private _getRate(from: string, to: string | undefined): Rate | undefined {
    return to === undefined ? undefined : this.root.currenciesRateStore.getRate(from, to);
  }
}
