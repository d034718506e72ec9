import type { CryptoCurrency, Wallet } from "api";
import { getHistoryItemChange, toLineChartDatum } from "common";
import { BaseCurrencies, type BaseCurrenciesRoot } from "../BaseCurrencies";
import { type CurrencyDescription, toCurrencyDescriptionFromCrypto } from "../currencyDescriptions";

/**
 * A row of a list in which the user chooses a currency. Views call its getters while they render, so that they show the
 * latest prices.
 */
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

const NO_CODES: ReadonlySet<string> = new Set();

/** Creates the rows of the currency pickers. */
export class CurrencySelectionListConverter {
  private readonly _baseCurrencies: BaseCurrencies;

  constructor(root: BaseCurrenciesRoot) {
    this._baseCurrencies = new BaseCurrencies(root);
  }

  /** Creates a row that shows the balance of the wallet. */
  toItem(
    currency: CryptoCurrency,
    wallet?: Wallet,
    disabledCodes: ReadonlySet<string> = NO_CODES,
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

  /** Creates a row that shows the price of one coin. This is for currencies that the user may not own yet. */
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
