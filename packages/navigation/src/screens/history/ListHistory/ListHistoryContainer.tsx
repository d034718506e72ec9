import { type AggregationItem, useRoot } from "core";
import { useCallback, useEffect, useMemo, useRef } from "react";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../helpers";
import { getEndOfDay, type HistoryFilter, pickFilter } from "../historyFilter";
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
  const earlier = useRef<HistoryState>(undefined);
  const state = useMemo(
    () =>
      new HistoryState(
        root,
        { walletId, from, to, transactionFilterKind },
        earlier.current?.getHistoryItems(),
      ),
    [root, walletId, from, to, transactionFilterKind],
  );
  useEffect(() => {
    earlier.current = state;
    return state.subscribe();
  }, [state]);
  useLoadWhenReady(useCallback(() => void state.load(), [state]));
  useRetryAfterTimeout(state, state.load);
  return state;
}
