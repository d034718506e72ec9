/*
 * Connects the history list to its filter and to the two pages that open from it. A filter with
 * new values gets its own `HistoryState`, which starts with the rows of the one before it. The
 * page memory holds the current list, and effects subscribe it to server events and load it.
 */
import { type AggregationItem, useRoot } from "core";
import { useCallback, useEffect, useMemo } from "react";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import { usePageMemory } from "../../../way";
import { getEndOfDay, type HistoryFilter, isSameFilter, pickFilter } from "../historyFilter";
import { HistoryScreen } from "./HistoryScreen";
import { HistoryState } from "./HistoryState";

interface Props {
  params: HistoryFilter | undefined;
  listHistoryFilters: (filter: HistoryFilter) => void;
  showTransaction: (transaction: { id: string }) => void;
}

export function ListHistoryContainer({ params, listHistoryFilters, showTransaction }: Props) {
  const filter = pickFilter(params);
  const { time } = useRoot();
  const state = useHistory(filter);
  return (
    <HistoryScreen
      state={state}
      filter={filter}
      onItemPress={useCallback(({ id }: AggregationItem) => showTransaction({ id }), [showTransaction])}
      onFiltersPress={() => listHistoryFilters({ ...filter, to: getEndOfDay(filter.to, time.now()) })}
    />
  );
}

/** A list for each filter, current while it is in view. */
function useHistory({ walletId, from, to, transactionFilterKind }: HistoryFilter): HistoryState {
  const root = useRoot();
  const visit = usePageMemory<{ list: HistoryState }>();
  // The four fields are dependencies instead of the filter object, so a new object with equal
  // values keeps the same list.
  const state = useMemo(() => {
    const filter = { walletId, from, to, transactionFilterKind };
    return visit.list && isSameFilter(visit.list.filter, filter)
      ? visit.list
      : new HistoryState(root, filter, visit.list?.getHistoryItems());
  }, [root, visit, walletId, from, to, transactionFilterKind]);
  useEffect(() => {
    // This runs after the render, so the memo above still finds the previous filter's list here
    // and can pass on its rows.
    visit.list = state;
    return state.subscribe();
  }, [visit, state]);
  useLoadWhenReady(useCallback(() => void state.load(), [state]));
  useRetryAfterTimeout(state, state.load);
  return state;
}
