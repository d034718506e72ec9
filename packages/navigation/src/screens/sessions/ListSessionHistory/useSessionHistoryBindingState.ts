import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadUntilThere } from "../../../loading";
import { SessionHistoryBindingState } from "./SessionHistoryBindingState";

export function useSessionHistoryBindingState(): SessionHistoryBindingState {
  const root = useRoot();
  const [state] = useState(() => new SessionHistoryBindingState(root));
  useLoadUntilThere(
    useCallback(async () => {
      await state.refresh();
      return state.sessionHistory !== undefined;
    }, [state]),
  );
  return state;
}
