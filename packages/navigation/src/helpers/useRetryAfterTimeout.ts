import { useRoot } from "core";
import { reaction } from "mobx";
import { useEffect } from "react";

/** Offers the user to load again whenever the server did not answer in time. */
export function useRetryAfterTimeout(
  state: { readonly isTimeoutError: boolean },
  reload: () => unknown,
): void {
  const { rpcTimeoutErrorVisibility } = useRoot();
  useEffect(
    () =>
      reaction(
        () => state.isTimeoutError,
        (isTimeoutError) => {
          if (isTimeoutError) {
            rpcTimeoutErrorVisibility.registerAction(reload);
          }
        },
      ),
    [state, reload, rpcTimeoutErrorVisibility],
  );
}
