import { type CryptoCurrency, RateHistoryPeriod, type RatePoint, type Wallet } from "api";
import {
  type CurrenciesRateHistoryStoreImpl,
  type CurrenciesRateStoreService,
  type CurrencyStoreImpl,
  getHistoryItemChange,
  toLineChartDatum,
} from "common";
import type { AccountStoreService } from "../../account";
import {
  type CurrencyDescription,
  toCurrencyDescriptionFromCrypto,
  toCurrencyDescriptionFromFiat,
} from "../currencyDescriptions";
import { BaseCurrencies } from "../WalletsState/BaseCurrencies";
import { getHistoryFromResponse } from "../WalletsState/getHistoryFromResponse";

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

export interface CurrencyItemRoot {
  readonly accountStore: Pick<AccountStoreService, "account">;
  readonly currencyStore: Pick<CurrencyStoreImpl, "getFiatCurrency">;
  readonly currenciesRateStore: Pick<CurrenciesRateStoreService, "getRate">;
  readonly currenciesRateHistoryStore: Pick<CurrenciesRateHistoryStoreImpl, "getLatestHistoryRes">;
}

const NOTHING: ReadonlySet<string> = new Set();

/** Makes the rows of the currency pickers. */
export class CurrencySelectionListConverter {
  private readonly _baseCurrencies: BaseCurrencies;

  constructor(private readonly root: CurrencyItemRoot) {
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
    const getLatestRate = () => {
      const { fiat } = this._baseCurrencies;
      return fiat === undefined ? undefined : this.root.currenciesRateStore.getRate(code, fiat);
    };
    const getHistory = (): RatePoint[] | undefined => {
      const { fiat } = this._baseCurrencies;
      return fiat === undefined
        ? undefined
        : getHistoryFromResponse(
            this.root.currenciesRateHistoryStore.getLatestHistoryRes(code, fiat, RateHistoryPeriod.Month),
          );
    };
    return {
      getFiatCurrency: () => {
        const fiat = this.root.currencyStore.getFiatCurrency(this._baseCurrencies.fiat);
        return fiat && toCurrencyDescriptionFromFiat(fiat);
      },
      getChartData: () => getHistory()?.map(toLineChartDatum),
      getDiff: () => {
        const [history, latest] = [getHistory(), getLatestRate()];
        return history && latest && getHistoryItemChange([...history, latest], true);
      },
      getRate: () => getLatestRate()?.rate,
    };
  }
}
