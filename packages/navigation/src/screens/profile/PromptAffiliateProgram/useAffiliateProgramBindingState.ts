import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady } from "../../../helpers";
import { AffiliateProgramBindingState } from "./AffiliateProgramBindingState";

/** Keeps the links and the figures current while they are in view. */
export function useAffiliateProgramBindingState(): AffiliateProgramBindingState {
  const root = useRoot();
  const [state] = useState(() => new AffiliateProgramBindingState(root));
  useLoadWhenReady(useCallback((signal) => void state.init({ signal }), [state]));
  return state;
}
