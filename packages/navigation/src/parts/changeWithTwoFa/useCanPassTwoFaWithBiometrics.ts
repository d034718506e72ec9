import { useRoot } from "core";
import { when } from "mobx";
import { useCallback, useEffect, useState } from "react";
import { useIsOpenedByLink } from "../../appNavigation";
import { useLoadWhenReady } from "../../loading";
import type { ChangeWithTwoFaState } from "./ChangeWithTwoFaState";

/**
 * Returns whether the user can confirm with their fingerprint or face instead of a code. If they can, the hook also
 * calls `confirm` each time they open the screen or come back to it from another screen, but not again after a
 * reconnection or a change of layout. Pass `undefined` as `confirm` if only codes are allowed.
 *
 * The hook never calls `confirm` if a link has opened the screen, or after the app has been left or locked. Otherwise,
 * users might confirm something that someone else has prepared.
 */
export function useCanPassTwoFaWithBiometrics(
  confirm: (() => unknown) | undefined,
  attempts: Pick<ChangeWithTwoFaState<unknown>, "hasAskedForFingerprint" | "wasAppLeft">,
): boolean {
  const { appStateHelper, appWindowState, biometrics, biometricStateHelper } = useRoot();
  const isOpenedByLink = useIsOpenedByLink();
  const [canPass, setCanPass] = useState(false);
  useEffect(
    () =>
      when(
        () => appWindowState.isInBackground || !appStateHelper.isReadyToShowUserInterface,
        () => {
          attempts.wasAppLeft = true;
        },
      ),
    [appStateHelper, appWindowState, attempts],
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
            const mayAsk = !attempts.hasAskedForFingerprint && !attempts.wasAppLeft && !isOpenedByLink;
            if (isAvailable && mayAsk) {
              attempts.hasAskedForFingerprint = true;
              confirm();
            }
          }
        };
        // If this check fails, the user can still enter a code.
        biometricStateHelper.canPassTwoFaWithBiometrics().then(offer, () => offer(false));
      },
      [attempts, biometricStateHelper, confirm, isOpenedByLink],
    ),
  );
  return canPass && biometrics.localKeysExist;
}
