import { useRoot } from "core";
import { reaction } from "mobx";
import { useCallback, useEffect, useRef, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { useLoadWhenReady } from "../../loading";
import { useIsOpenedByLink } from "../../way";

/**
 * Whether the user may confirm with his finger or face in place of a code. If so, he is asked for it at once, whenever
 * he comes to the screen: asked again after a lost connection, he might confirm twice. Without `confirm` he may not.
 */
export function useCanPassTwoFaWithBiometrics(confirm: (() => unknown) | undefined): boolean {
  const { biometricStateHelper } = useRoot();
  const isOpenedByLink = useIsOpenedByLink();
  const getIsFocused = useNavigationGetIsFocused();
  const [canPass, setCanPass] = useState(false);
  const isAsked = useRef(isOpenedByLink);
  useEffect(
    () =>
      reaction(getIsFocused, () => {
        isAsked.current = isOpenedByLink;
      }),
    [getIsFocused, isOpenedByLink],
  );
  useLoadWhenReady(
    useCallback(
      (signal) => {
        if (!confirm) {
          return;
        }
        const offer = (isAvailable: boolean) => {
          if (!signal.aborted) {
            setCanPass(isAvailable);
            if (isAvailable && !isAsked.current) {
              isAsked.current = true;
              confirm();
            }
          }
        };
        // A device that does not answer leaves the user the code.
        biometricStateHelper.canPassTwoFaWithBiometrics().then(offer, () => offer(false));
      },
      [biometricStateHelper, confirm],
    ),
  );
  return canPass;
}
