import { useRoot } from "core";
import { createContext, useCallback, useContext, useMemo } from "react";
import { useLoadUntilThere } from "../../loading";
import { useRedirectToNotFoundIfNoWalletWithId } from "../../way";
import { ShowLimitBindingState } from "./ShowLimit/ShowLimitBindingState";
import { useNextChange } from "./useNextChange";

/** By wallet. On a page that goes from step to step, none of them starts with nothing to show. */
export const KeptWalletLimits = createContext<Map<string, ShowLimitBindingState> | undefined>(undefined);

/** For a change: once the server has answered it, what was kept is old. */
export function useForgetLimits() {
  const kept = useContext(KeptWalletLimits);
  return async <Answer>(change: Answer | Promise<Answer>): Promise<Answer> => {
    const answer = await change;
    kept?.clear();
    return answer;
  };
}

/** The limits of one wallet, kept current while the screen is in view. For observing views. */
export function useWalletLimits(walletId: string): ShowLimitBindingState {
  const root = useRoot();
  const kept = useContext(KeptWalletLimits);
  const state = useMemo(() => {
    const known = kept?.get(walletId) ?? new ShowLimitBindingState(root, walletId);
    kept?.set(walletId, known);
    return known;
  }, [root, kept, walletId]);
  const nextChange = useNextChange(state.limits);
  // Anew after each change.
  useLoadUntilThere(useCallback((signal) => state.refresh({ signal }), [state, nextChange]));
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  return state;
}
