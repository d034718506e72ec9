import { useRoot } from "core";
import { useCallback, useMemo } from "react";
import { usePageState, useRedirectToNotFoundIfNoWalletWithId } from "../../appNavigation";
import { useRetryUntilLoaded } from "../../loading";
import { ShowLimitBindingState } from "./ShowLimit/ShowLimitBindingState";
import { useNextLimitChange } from "./useNextLimitChange";

/** The limits by wallet. */
function useLoadedLimits(): Map<string, ShowLimitBindingState> {
  return usePageState("wallet limits", () => new Map());
}

/** Wraps a request that changes a limit. The limits that are loaded are out of date once the server has answered it. */
export function useInvalidateLimits() {
  const loaded = useLoadedLimits();
  return async <Answer>(change: Answer | Promise<Answer>): Promise<Answer> => {
    const answer = await change;
    loaded.clear();
    return answer;
  };
}

/** The limits of one wallet, kept current while the screen is in view. For observing views. */
export function useWalletLimits(walletId: string): ShowLimitBindingState {
  const root = useRoot();
  const loaded = useLoadedLimits();
  const state = useMemo(() => {
    const known = loaded.get(walletId) ?? new ShowLimitBindingState(root, walletId);
    loaded.set(walletId, known);
    return known;
  }, [root, loaded, walletId]);
  const nextChange = useNextLimitChange(state.limits);
  // Anew after each change.
  useRetryUntilLoaded(useCallback((signal) => state.refresh({ signal }), [state, nextChange]));
  useRedirectToNotFoundIfNoWalletWithId(walletId);
  return state;
}
