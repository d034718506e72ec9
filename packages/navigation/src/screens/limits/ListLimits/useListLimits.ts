import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady, useRetryPrompt } from "../../../loading";
import { ListLimitsBindingState } from "./ListLimitsBindingState";

/**
 * Returns the lists of wallets for both layouts, and keeps them up to date while they are in view. Only use this in
 * observer components.
 */
export function useListLimits(): ListLimitsBindingState {
  const root = useRoot();
  const [state] = useState(() => new ListLimitsBindingState(root));
  useLoadWhenReady(
    useCallback(
      (signal) => {
        void state.refresh({ signal });
      },
      [state],
    ),
  );
  useRetryPrompt(state.loadFailureFlag, state.refresh);
  return state;
}
