import { useRoot } from "core";
import { useCallback } from "react";
import { usePageLevelState } from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";
import { SessionHistoryBindingState } from "./SessionHistoryBindingState";

/**
 * Returns the sign-in history that the views of the current page share. `useSessionHistoryBindingState` also loads it
 * and keeps it up to date.
 */
export function useSessionHistory(): SessionHistoryBindingState {
  const root = useRoot();
  return usePageLevelState("session history", () => new SessionHistoryBindingState(root));
}

export function useSessionHistoryBindingState(): SessionHistoryBindingState {
  const state = useSessionHistory();
  useRetryUntilLoaded(
    useCallback(async () => {
      await state.refresh();
      return state.sessionHistory !== undefined;
    }, [state]),
  );
  return state;
}
