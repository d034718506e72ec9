import type { CurrencyPickerState, Root } from "core";
import { useRoot } from "core";
import { useCallback, useEffect, useMemo } from "react";
import { type Breakpoint, useIsDimensions } from "ui";
import { useAppNavigation } from "../../appNavigation";
import { useLoadWhenReady, useRetryWithWalletRefresh } from "../../loading";

/** A screen whose route stores the search text. */
interface SearchScreen {
  route: { params?: { search?: string } };
}

/**
 * Creates the view model of a currency picker and keeps its data up to date while the picker is visible. Also returns
 * the props that all pickers have in common. Only use this in observer components.
 */
export function useCurrencyPicker<State extends CurrencyPickerState>(
  State: new (root: Root) => State,
  { route }: SearchScreen,
) {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const state = useMemo(() => new State(root), [root, State]);
  useLoadWhenReady(
    useCallback(() => {
      void state.refresh();
      return state.subscribe();
    }, [state]),
  );
  useRetryWithWalletRefresh(state.loadFailureFlag, state.manualRefresh);
  useRateHistoryStateOnWideScreen(state);
  const picker = {
    search: route.params?.search,
    onSearchChange: (search: string) => appNavigation.saveInRoute({ search }),
    getIsRefreshing: state.getIsRefreshing,
    onRefresh: state.manualRefresh,
  };
  return { state, picker };
}

/** Only loads the price histories if the window is wide enough to show them. */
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
