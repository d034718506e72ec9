import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import { useNextLimitChange } from "../useNextLimitChange";
import { ListLimitsBindingState } from "./ListLimitsBindingState";

/** The lists of either layout, kept current while they are in view. For observing views. */
export function useListLimits(): ListLimitsBindingState {
  const root = useRoot();
  const [state] = useState(() => new ListLimitsBindingState(root));
  const nextChange = useNextLimitChange(state.limits);
  useLoadWhenReady(
    // Anew after each change.
    useCallback(
      (signal) => {
        void state.refresh({ signal });
      },
      [state, nextChange],
    ),
  );
  useRetryAfterTimeout(state.timeoutFlag, state.refresh);
  return state;
}
