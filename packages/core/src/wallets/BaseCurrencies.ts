import { type Rate, RateHistoryPeriod, type RatePoint } from "api";
import type { CurrenciesRateHistoryStoreImpl, CurrenciesRateStoreService, CurrencyStoreImpl } from "common";
import { computed, makeObservable } from "mobx";
import type { AccountStoreService } from "../account";
import { type CurrencyDescription, toCurrencyDescriptionFromFiat } from "./currencyDescriptions";
import { getHistoryFromResponse } from "./WalletsState/getHistoryFromResponse";

export interface BaseCurrenciesRoot {
  readonly accountStore: Pick<AccountStoreService, "account">;
  readonly currencyStore: Pick<CurrencyStoreImpl, "getFiatCurrencies" | "getFiatCurrency">;
  readonly currenciesRateStore: Pick<CurrenciesRateStoreService, "getRate">;
  readonly currenciesRateHistoryStore: Pick<CurrenciesRateHistoryStoreImpl, "getLatestHistoryRes">;
}

/**
 * The cryptocurrency and the fiat currency in which the user sees their balance, and the prices of other coins in these
 * two currencies.
 */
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

  /** `undefined` until the currencies have been loaded. */
  get fiatCurrency(): CurrencyDescription | undefined {
    const { fiat } = this;
    const { currencyStore } = this.root;
    if (fiat === undefined || !currencyStore.getFiatCurrencies()) {
      return undefined;
    }
    // If the server no longer offers the currency, its code is all that is known.
    return toCurrencyDescriptionFromFiat(currencyStore.getFiatCurrency(fiat) ?? { code: fiat, name: fiat });
  }

  getRateInCrypto(code: string): Rate | undefined {
    return this._getRate(code, this.crypto);
  }

  /** `undefined` until the fiat currency is known, because a price without its currency is meaningless. */
  getRateInFiat(code: string): Rate | undefined {
    return this._getRate(code, this.fiatCurrency?.code);
  }

  /** The prices of one coin during the last month, in the user's fiat currency. */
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
