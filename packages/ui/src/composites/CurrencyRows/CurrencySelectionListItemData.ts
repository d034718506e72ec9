import type { CurrencyDescription } from "core";
import type { ChartPoint } from "../LineChart";

/** One row of a list in which a currency is chosen. */
export interface CurrencySelectionListItemData {
  readonly id: string;
  readonly cryptoCurrency: CurrencyDescription;
  /** Decimal text: a balance, or the price of one coin. */
  readonly value: string;
  readonly valueCurrency: CurrencyDescription;
  readonly disabled?: boolean;
  getFiatCurrency?(): CurrencyDescription | undefined;
  getChartData?(): readonly ChartPoint[] | undefined;
  /** How far the price fell since the first point of the chart, as a share of it. Less than 0 for a rise. */
  getDiff?(): string | number | undefined;
  getRate?(): string | number | undefined;
}
