/*
 * Combines the filter header and the transaction list into the history page. The same `filter`
 * feeds the header and the list's key, while the rows come from `state`, so the caller must pass a
 * state that belongs to that filter.
 */
import { type AggregationItem, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useIsDimensions, useTabBarLayout } from "ui";
import { HistoryPageLayout } from "../../../parts";
import { type AllFiltersUsed, getEndOfDay, type HistoryFilter } from "../historyFilter";
import { HistoryFilterHeader } from "./HistoryFilterHeader";
import { HistoryList } from "./HistoryList";
import type { HistoryState } from "./HistoryState";

interface Props {
  state: HistoryState;
  filter: HistoryFilter;
  onItemPress: (item: AggregationItem) => void;
  onFiltersPress: () => void;
}

export const HistoryScreen = observer(function HistoryScreen({
  state,
  filter,
  onItemPress,
  onFiltersPress,
}: Props) {
  const { walletId, from, to, transactionFilterKind, ...others } = filter;
  // Has no effect at run time. The compiler checks the fields left over from the destructuring
  // above against `AllFiltersUsed`.
  others satisfies AllFiltersUsed;
  const { time, walletStore } = useRoot();
  const { height } = useTabBarLayout();
  // Without a matching wallet, the currency is undefined and its chip disappears. The list gets
  // extra space as high as the tab bar, except in the wide layout.
  return (
    <HistoryPageLayout
      header={
        <HistoryFilterHeader
          currencyCode={walletStore.getWalletById(walletId)?.currency}
          transactionFilterKind={transactionFilterKind}
          from={from}
          to={getEndOfDay(to, time.now())}
          onFiltersPress={onFiltersPress}
        />
      }
    >
      <HistoryList
        // Start at the top when the filter changes.
        key={JSON.stringify(filter)}
        state={state}
        onPress={onItemPress}
        extra={{ bottom: useIsDimensions("lg") ? 0 : height }}
      />
    </HistoryPageLayout>
  );
});
