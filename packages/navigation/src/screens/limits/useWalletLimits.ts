import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady } from "../../helpers";
import { ShowLimitBindingState } from "./ShowLimit/ShowLimitBindingState";

/** The limits of one wallet, kept current while the screen is in view. */
export function useWalletLimits(walletId: string): ShowLimitBindingState {
  const root = useRoot();
  const [state] = useState(() => new ShowLimitBindingState(root));
  useLoadWhenReady(
    useCallback(
      (signal) => {
        void state.refresh(walletId, { signal });
      },
      [state, walletId],
    ),
  );
  return state;
}
