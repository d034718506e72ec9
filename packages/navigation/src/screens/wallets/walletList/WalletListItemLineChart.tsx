/*
 * Turns a currency's rate history into chart points for a small line chart, and renders nothing
 * while there is no history.
 */
import { toLineChartDatum } from "common";
import type { CurrencyListItemData } from "core";
import { observer } from "mobx-react-lite";
import { LineChart } from "ui";

export const WalletListItemLineChart = observer(function WalletListItemLineChart({
  getRateHistory,
}: Pick<CurrencyListItemData, "getRateHistory">) {
  const history = getRateHistory();
  return history ? <LineChart data={history.map(toLineChartDatum)} width={100} height={24} /> : null;
});
