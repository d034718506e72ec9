import { useRoot } from "core";
import { useCallback, useMemo } from "react";
import { usePageLevelState, useRedirectToNotFoundIfNoWalletWithId } from "../../appNavigation";
import { useRetryUntilLoaded } from "../../loading";
import { ShowLimitBindingState } from "./ShowLimit/ShowLimitBindingState";

/** Returns the limits that this page has loaded, by wallet ID. */
function useLoadedLimits(): Map<string, ShowLimitBindingState> {
  return usePageLevelState("wallet limits", () => new Map());
}

/**
 * Returns a wrapper for requests that change a limit. After each request, the wrapper discards all loaded limits,
 * because they may be outdated.
 */
export function useInvalidateLimits() {
  const loaded = useLoadedLimits();
  return async <Answer>(change: Answer | Promise<Answer>): Promise<Answer> => {
    const answer = await change;
    loaded.clear();
    return answer;
  };
}

/**
 * Returns the limits of one wallet, and keeps them up to date while the screen is in view. Only use this in observer
 * components.
 */
export function useWalletLimits(walletId: string): ShowLimitBindingState {
  const root = useRoot();
  const loaded = useLoadedLimits();
  const state = useMemo(() => {
    const known = loaded.get(walletId) ?? new ShowLimitBindingState(root, walletId);
    loaded.set(walletId, known);
    return known;
  }, [root, loaded, walletId]);
  useRetryUntilLoaded(useCallback((signal) => state.refresh({ signal }), [state]));
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  return state;
}
