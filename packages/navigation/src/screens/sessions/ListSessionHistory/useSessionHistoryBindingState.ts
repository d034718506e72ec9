import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady } from "../../../helpers";
import { SessionHistoryBindingState } from "./SessionHistoryBindingState";

export function useSessionHistoryBindingState(): SessionHistoryBindingState {
  const root = useRoot();
  const [state] = useState(() => new SessionHistoryBindingState(root));
  useLoadWhenReady(useCallback(() => void state.refresh(), [state]));
  return state;
}
