import { type Rate, RateHistoryPeriod, type RatePoint, type Wallet } from "api";
import { type CurrencyStoreImpl, MoneyStatic, patchRateHistoryWithLatestRate } from "common";
import { computed, type IComputedValue } from "mobx";
import type { BaseCurrencies } from "../BaseCurrencies";
import { type CurrencyDescription, toCurrencyDescriptionFromCrypto } from "../currencyDescriptions";

/**
 * A row of the wallet list. Pass its getters to the views of the row's parts, so that only the parts whose data has
 * changed re-render.
 */
export interface CurrencyListItemData {
  readonly id: string;
  readonly cryptoValue: string;
  readonly cryptoCurrencyCode: string;
  readonly is_visible: boolean;
  /** The price of one coin in the user's fiat currency. */
  getCryptoRate(): string | undefined;
  getFiatValue(): string | undefined;
  getCryptoCurrency(): CurrencyDescription | undefined;
  getFiatCurrency(): CurrencyDescription | undefined;
  getRateHistory(): RatePoint[] | undefined;
}

/**
 * The row of one wallet. When the wallet changes, a new `WalletRow` replaces this one. The other wallets keep their
 * rows.
 */
export class WalletRow implements CurrencyListItemData {
  readonly id: string;
  readonly cryptoValue: string;
  readonly cryptoCurrencyCode: string;
  readonly is_visible: boolean;

  constructor(
    private readonly root: { readonly currencyStore: Pick<CurrencyStoreImpl, "getCryptoCurrency"> },
    private readonly _baseCurrencies: BaseCurrencies,
    wallet: Wallet,
  ) {
    this.id = wallet.id;
    this.cryptoValue = wallet.total;
    this.cryptoCurrencyCode = wallet.currency;
    this.is_visible = wallet.is_visible;
  }

  readonly getCryptoRate = () => this._baseCurrencies.getRateInFiat(this.cryptoCurrencyCode)?.rate;

  readonly getFiatValue = derive(() =>
    this._convert(this._baseCurrencies.getRateInFiat(this.cryptoCurrencyCode)),
  );

  /** The value of the wallet in the user's main coin. */
  readonly getBaseCryptoValue = derive(() =>
    this._convert(this._baseCurrencies.getRateInCrypto(this.cryptoCurrencyCode)),
  );

  readonly getCryptoCurrency = derive(() => {
    const currency = this.root.currencyStore.getCryptoCurrency(this.cryptoCurrencyCode);
    return currency && toCurrencyDescriptionFromCrypto(currency);
  });

  readonly getFiatCurrency = () => this._baseCurrencies.fiatCurrency;

  readonly getRateHistory = derive(() => {
    const rate = this._baseCurrencies.getRateInFiat(this.cryptoCurrencyCode);
    const history = this._baseCurrencies.getRateHistory(this.cryptoCurrencyCode);
    return rate && history && patchRateHistoryWithLatestRate(history, rate, RateHistoryPeriod.Month);
  });

  private _convert(rate: Rate | undefined): string | undefined {
    return rate && MoneyStatic.convert(this.cryptoValue, rate.rate);
  }
}

/** Creates the computed value on first use, because rows further down the list may never be rendered. */
function derive<T>(f: () => T): () => T {
  let value: IComputedValue<T> | undefined;
  return () => {
    value ??= computed(f);
    return value.get();
  };
}
