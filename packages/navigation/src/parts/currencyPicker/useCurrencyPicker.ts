import type { CurrencyPickerState, Root } from "core";
import { useRoot } from "core";
import { useCallback, useEffect, useMemo } from "react";
import { type Breakpoint, useIsDimensions } from "ui";
import { useAppNavigation } from "../../appNavigation";
import { useLoadWhenReady, useRetryWithWalletRefresh } from "../../loading";

/** A route that keeps what is searched for. */
interface SearchScreen {
  route: { params?: { search?: string } };
}

/**
 * The view model of a picker, which loads while the picker is in view, and what every picker shows of it. For observing
 * views.
 */
export function useCurrencyPicker<State extends CurrencyPickerState>(
  State: new (root: Root) => State,
  { route }: SearchScreen,
) {
  const root = useRoot();
  const way = useAppNavigation();
  const state = useMemo(() => new State(root), [root, State]);
  useLoadWhenReady(
    useCallback(() => {
      void state.refresh();
      return state.subscribe();
    }, [state]),
  );
  useRetryWithWalletRefresh(state.timeoutFlag, state.manualRefresh);
  useRateHistoryStateOnWideScreen(state);
  const picker = {
    search: route.params?.search,
    onSearchChange: (search: string) => way.keep({ search }),
    getIsRefreshing: state.getIsRefreshing,
    onRefresh: state.manualRefresh,
  };
  return { state, picker };
}

/** Loads the charts of a picker only where its rows have room for them. */
export function useRateHistoryStateOnWideScreen(
  state: { activateRateHistoryLoad(): void; deactivateRateHistoryLoad(): void },
  breakpoint: Breakpoint = "lg",
): void {
  const isWide = useIsDimensions(breakpoint);
  useEffect(() => {
    if (isWide) {
      state.activateRateHistoryLoad();
    } else {
      state.deactivateRateHistoryLoad();
    }
  }, [state, isWide]);
}
