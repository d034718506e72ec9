import type { CurrencyDescription } from "core";
import type { ChartPoint } from "../LineChart";

/** One row of a list from which the user chooses a currency. */
export interface CurrencySelectionListItemData {
  readonly id: string;
  readonly cryptoCurrency: CurrencyDescription;
  /** A decimal number: a balance, or the price of one coin. */
  readonly value: string;
  readonly valueCurrency: CurrencyDescription;
  readonly disabled?: boolean;
  getFiatCurrency?(): CurrencyDescription | undefined;
  getChartData?(): readonly ChartPoint[] | undefined;
  /** How far the price has fallen, as a fraction of the first price in the chart. Negative if the price has risen. */
  getDiff?(): string | number | undefined;
  getRate?(): string | number | undefined;
}
