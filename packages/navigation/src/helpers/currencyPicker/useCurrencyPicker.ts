import type { CurrencyPickerState, Root } from "core";
import { useRoot } from "core";
import { useCallback, useEffect, useState } from "react";
import { type Breakpoint, useIsDimensions } from "ui";
import { useLoadWhenReady } from "../useLoadWhenReady";
import { useRetryAfterTimeout } from "../useRetryAfterTimeout";

/** The view model of a picker, which loads while the picker is in view. For observing views. */
export function useCurrencyPicker<State extends CurrencyPickerState>(
  State: new (root: Root) => State,
): State {
  const root = useRoot();
  const [state] = useState(() => new State(root));
  useEffect(() => state.subscribe(), [state]);
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  useRetryAfterTimeout(
    state,
    useCallback(async () => {
      await root.walletsState.refresh();
      await state.manualRefresh();
    }, [root, state]),
  );
  useRateHistoryStateOnWideScreen(state);
  return state;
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
