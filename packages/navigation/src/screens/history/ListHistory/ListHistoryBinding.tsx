import { type AggregationItem, useRoot } from "core";
import { useCallback, useEffect, useMemo } from "react";
import { type ScreenProps, useAppNavigation } from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { getEndOfDay, getFilterFromParams, type HistoryFilter, isSameFilter } from "../historyFilter";
import { HistoryScreen } from "./HistoryScreen";
import { HistoryState } from "./HistoryState";

/**
 * The list that was shown last, and the key of its page. The wide layout unmounts the page while it shows a
 * transaction. This variable keeps the list, so that the user returns to the same place.
 */
let latest: { page: string; list: HistoryState } | undefined;

/** The history, in both layouts. */
export function ListHistoryBinding({ route: { key, params } }: ScreenProps<"ListHistory">) {
  const { time } = useRoot();
  const appNavigation = useAppNavigation();
  const filter = useMemo(() => getFilterFromParams(params), [params]);
  return (
    <HistoryScreen
      state={useHistory(key, filter)}
      filter={filter}
      onItemPress={useCallback(
        ({ id }: AggregationItem) => appNavigation.open("ShowTransaction", { id }),
        [appNavigation],
      )}
      onFiltersPress={() =>
        appNavigation.open("ListHistoryFilters", { ...filter, to: getEndOfDay(filter.to, time.now()) })
      }
    />
  );
}

/** Returns the list for this filter, and keeps it up to date while the screen is mounted. */
function useHistory(page: string, filter: HistoryFilter): HistoryState {
  const root = useRoot();
  const state = useMemo(() => {
    const earlier = latest?.page === page ? latest.list : undefined;
    return earlier && isSameFilter(earlier.filter, filter)
      ? earlier
      : new HistoryState(root, filter, earlier?.getHistoryItems());
  }, [root, page, filter]);
  useEffect(() => {
    latest = { page, list: state };
    return state.subscribe();
  }, [page, state]);
  useLoadWithRetryPrompt(state.loadFailureFlag, state.load);
  return state;
}
