import { useRoot } from "core";
import { createContext, useCallback, useContext, useMemo } from "react";
import { useLoadUntilThere } from "../../loading";
import { ShowLimitBindingState } from "./ShowLimit/ShowLimitBindingState";

/** By wallet. On a page that goes from step to step, none of them starts with nothing to show. */
export const KeptWalletLimits = createContext<Map<string, ShowLimitBindingState> | undefined>(undefined);

/** The limits of one wallet, kept current while the screen is in view. */
export function useWalletLimits(walletId: string): ShowLimitBindingState {
  const root = useRoot();
  const kept = useContext(KeptWalletLimits);
  const state = useMemo(() => {
    const known = kept?.get(walletId) ?? new ShowLimitBindingState(root, walletId);
    kept?.set(walletId, known);
    return known;
  }, [root, kept, walletId]);
  useLoadUntilThere(useCallback((signal) => state.refresh({ signal }), [state]));
  return state;
}
