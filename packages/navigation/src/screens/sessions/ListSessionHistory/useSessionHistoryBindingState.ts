import { useRoot } from "core";
import { useCallback } from "react";
import { useSharedPageState } from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";
import { SessionHistoryBindingState } from "./SessionHistoryBindingState";

/** Returns the page's sign-in history. `useSessionHistoryBindingState` keeps it up to date. */
export function useSessionHistory(): SessionHistoryBindingState {
  const root = useRoot();
  return useSharedPageState("session history", () => new SessionHistoryBindingState(root));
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
