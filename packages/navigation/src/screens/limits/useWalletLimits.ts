import { useRoot } from "core";
import { useCallback, useMemo } from "react";
import { useRedirectToNotFoundIfNoWalletWithId } from "../../appNavigation";
import { useRetryUntilLoaded } from "../../loading";
import { ShowLimitBindingState } from "./ShowLimit/ShowLimitBindingState";

/**
 * Returns the limits of one wallet, and keeps them up to date while the screen is in view. Only use this in observer
 * components.
 */
export function useWalletLimits(walletId: string): ShowLimitBindingState {
  const root = useRoot();
  const state = useMemo(() => new ShowLimitBindingState(root, walletId), [root, walletId]);
  useRetryUntilLoaded(useCallback((signal) => state.refresh({ signal }), [state]));
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  return state;
}
