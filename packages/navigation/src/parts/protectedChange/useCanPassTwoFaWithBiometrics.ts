import { useFocusEffect } from "@react-navigation/native";
import { useRoot } from "core";
import { when } from "mobx";
import { useCallback, useEffect, useRef, useState } from "react";
import { useIsOpenedByLink } from "../../appNavigation";
import { useLoadWhenReady } from "../../loading";

/**
 * Whether the user may confirm with his finger or face in place of a code. If so, he is asked for it at once, whenever
 * he comes to the screen: asked again after a lost connection, he might confirm twice. Without `confirm` he may not.
 *
 * Once the app was left or locked he has to press the button: he would take the question for that of the sign-in, and
 * confirm what somebody else has prepared. `attempts` keeps that for the other layout's screen.
 */
export function useCanPassTwoFaWithBiometrics(
  confirm: (() => unknown) | undefined,
  attempts: { wasAppLeft: boolean },
): boolean {
  const { appStateHelper, appWindowState, biometrics, biometricStateHelper } = useRoot();
  const isOpenedByLink = useIsOpenedByLink();
  const [canPass, setCanPass] = useState(false);
  const isAsked = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isAsked.current = false;
    }, []),
  );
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
            if (isAvailable && !isAsked.current && !isOpenedByLink && !attempts.wasAppLeft) {
              isAsked.current = true;
              confirm();
            }
          }
        };
        // A device that does not answer leaves the user the code.
        biometricStateHelper.canPassTwoFaWithBiometrics().then(offer, () => offer(false));
      },
      [attempts, biometricStateHelper, confirm, isOpenedByLink],
    ),
  );
  return canPass && biometrics.localKeysExist;
}
