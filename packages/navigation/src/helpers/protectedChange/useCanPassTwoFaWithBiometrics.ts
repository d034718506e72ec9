import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady } from "../useLoadWhenReady";
import { useIsOpenedByLink } from "./useIsOpenedByLink";

/** Whether the user may confirm with his finger or face in place of a code. If so, he is asked for it at once. */
export function useCanPassTwoFaWithBiometrics(confirm: () => unknown): boolean {
  const { biometricStateHelper } = useRoot();
  const isOpenedByLink = useIsOpenedByLink();
  const [canPass, setCanPass] = useState(false);
  useLoadWhenReady(
    useCallback(
      (signal) => {
        const offer = (isAvailable: boolean) => {
          if (!signal.aborted) {
            setCanPass(isAvailable);
            if (isAvailable && !isOpenedByLink) {
              confirm();
            }
          }
        };
        // A device that does not answer leaves the user the code.
        biometricStateHelper.canPassTwoFaWithBiometrics().then(offer, () => offer(false));
      },
      [biometricStateHelper, confirm, isOpenedByLink],
    ),
  );
  return canPass;
}
