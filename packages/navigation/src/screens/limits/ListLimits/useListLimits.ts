import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady, useRetryAfterTimeout } from "../../../loading";
import { ListLimitsBindingState } from "./ListLimitsBindingState";

/** The lists of either layout, kept current while they are in view. */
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
  useRetryAfterTimeout(state, state.refresh);
  return state;
}
