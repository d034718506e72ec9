import { useRoot } from "core";
import { useCallback } from "react";
import { useCardState } from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";
import { SessionHistoryBindingState } from "./SessionHistoryBindingState";

/** Returns the sign-in history, and keeps it up to date while it's in view. */
export function useSessionHistoryBindingState(): SessionHistoryBindingState {
  const root = useRoot();
  const state = useCardState("session history", () => new SessionHistoryBindingState(root));
  useRetryUntilLoaded(
    useCallback(async () => {
      await state.refresh();
      return state.sessionHistory !== undefined;
    }, [state]),
  );
  return state;
}
