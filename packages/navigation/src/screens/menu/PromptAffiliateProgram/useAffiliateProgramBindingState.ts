import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useRetryUntilLoaded } from "../../../loading";
import { AffiliateProgramBindingState } from "./AffiliateProgramBindingState";

/** Keeps the links and the statistics up to date while they are visible. */
export function useAffiliateProgramBindingState(): AffiliateProgramBindingState {
  const root = useRoot();
  const [state] = useState(() => new AffiliateProgramBindingState(root));
  useRetryUntilLoaded(useCallback((signal) => state.init({ signal }), [state]));
  return state;
}
