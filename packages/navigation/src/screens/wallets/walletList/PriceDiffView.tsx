/*
 * Passes the first rate of the history and the overall change to `PriceDiff`.
 */
import { getHistoryItemChange } from "common";
import type { CurrencyListItemData } from "core";
import { observer } from "mobx-react-lite";
import { PriceDiff } from "ui";

/** Shows how the price has changed over the last month. */
export const PriceDiffView = observer(function PriceDiffView({
  getRateHistory,
}: Pick<CurrencyListItemData, "getRateHistory">) {
  const history = getRateHistory();
  // Without a history nothing is drawn. An empty one still counts, with "0" as its first price.
  return history ? (
    <PriceDiff
      offsetTop
      firstPrice={history[0]?.rate ?? "0"}
      diff={getHistoryItemChange(history, true) ?? "0"}
    />
  ) : null;
});
