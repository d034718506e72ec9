import type { CryptoCurrency, Wallet } from "api";
import { getHistoryItemChange, toLineChartDatum } from "common";
import { BaseCurrencies, type BaseCurrenciesRoot } from "../BaseCurrencies";
import { type CurrencyDescription, toCurrencyDescriptionFromCrypto } from "../currencyDescriptions";

/** What every list shows in which a currency is chosen. Its getters are read while a row is drawn. */
export interface CurrencySelectionItem {
  readonly id: string;
  readonly walletId?: string;
  readonly cryptoCurrency: CurrencyDescription;
  readonly value: string;
  readonly valueCurrency: CurrencyDescription;
  readonly disabled: boolean;
  getFiatCurrency(): CurrencyDescription | undefined;
  getChartData(): { value: number }[] | undefined;
  getDiff(): string | undefined;
  getRate(): string | undefined;
}

const NOTHING: ReadonlySet<string> = new Set();

/** Makes the rows of the currency pickers. */
export class CurrencySelectionListConverter {
  private readonly _baseCurrencies: BaseCurrencies;

  constructor(root: BaseCurrenciesRoot) {
    this._baseCurrencies = new BaseCurrencies(root);
  }

  /** A row with the balance of the wallet. */
  toItem(
    currency: CryptoCurrency,
    wallet?: Wallet,
    disabledCodes: ReadonlySet<string> = NOTHING,
  ): CurrencySelectionItem {
    const cryptoCurrency = toCurrencyDescriptionFromCrypto(currency);
    return {
      ...this._createPrice(currency.code),
      id: wallet?.id ?? currency.code,
      walletId: wallet?.id,
      cryptoCurrency,
      value: wallet?.total ?? "0",
      valueCurrency: cryptoCurrency,
      disabled: disabledCodes.has(currency.code),
    };
  }

  /** A row with the price of one coin, for currencies that the user may not have yet. */
  toPricedItem(currency: CryptoCurrency, fiat: CurrencyDescription): CurrencySelectionItem {
    const price = this._createPrice(currency.code);
    return {
      ...price,
      id: currency.code,
      cryptoCurrency: toCurrencyDescriptionFromCrypto(currency),
      value: price.getRate() ?? "0",
      valueCurrency: fiat,
      disabled: false,
    };
  }

  private _createPrice(code: string) {
    const base = this._baseCurrencies;
    return {
      getFiatCurrency: () => base.fiatCurrency,
      getChartData: () => base.getRateHistory(code)?.map(toLineChartDatum),
      getDiff: () => {
        const [history, latest] = [base.getRateHistory(code), base.getRateInFiat(code)];
        return history && latest && getHistoryItemChange([...history, latest], true);
      },
      getRate: () => base.getRateInFiat(code)?.rate,
    };
  }
}
