import { useRoot } from "core";
import { useState } from "react";
import { useLoadWithRetryPrompt } from "../../../loading";
import { ListLimitsBindingState } from "./ListLimitsBindingState";

/**
 * Returns the lists of wallets for both layouts, and keeps them up to date while they are in view. Only use this in
 * observer components.
 */
export function useListLimits(): ListLimitsBindingState {
  const root = useRoot();
  const [state] = useState(() => new ListLimitsBindingState(root));
  useLoadWithRetryPrompt(state.loadFailureFlag, state.refresh);
  return state;
}
