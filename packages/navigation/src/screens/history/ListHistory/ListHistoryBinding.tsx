import { type AggregationItem, useRoot } from "core";
import { useCallback, useEffect, useMemo } from "react";
import { type ScreenProps, useAppNavigation, usePageLevelState } from "../../../appNavigation";
import { useLoadWithRetryPrompt } from "../../../loading";
import { getEndOfDay, getFilterFromParams, type HistoryFilter, isSameFilter } from "../historyFilter";
import { HistoryScreen } from "./HistoryScreen";
import { HistoryState } from "./HistoryState";

/** The history, in both layouts. */
export function ListHistoryBinding({ route: { params } }: ScreenProps<"ListHistory">) {
  const { time } = useRoot();
  const appNavigation = useAppNavigation();
  const filter = useMemo(() => getFilterFromParams(params), [params]);
  return (
    <HistoryScreen
      state={useHistory(filter)}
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
function useHistory(filter: HistoryFilter): HistoryState {
  const root = useRoot();
  const visit = usePageLevelState<{ list?: HistoryState }>("history", () => ({}));
  const state = useMemo(
    () =>
      visit.list && isSameFilter(visit.list.filter, filter)
        ? visit.list
        : new HistoryState(root, filter, visit.list?.getHistoryItems()),
    [root, visit, filter],
  );
  useEffect(() => {
    visit.list = state;
    return state.subscribe();
  }, [visit, state]);
  useLoadWithRetryPrompt(state.loadFailureFlag, state.load);
  return state;
}
