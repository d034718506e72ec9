import { useNavigation } from "@react-navigation/native";
import { useRoot } from "core";
import { useCallback, useEffect, useRef, useState } from "react";
import { useLoadWhenReady } from "../../loading";

/**
 * Returns whether the user can confirm with their fingerprint or face instead of a code. If they can, the hook also
 * calls `confirm` each time they open the screen or come back to it from another screen. Pass `undefined` as `confirm`
 * if only codes are allowed.
 */
export function useCanPassTwoFaWithBiometrics(confirm: (() => unknown) | undefined): boolean {
  const { biometrics, biometricStateHelper } = useRoot();
  const navigation = useNavigation();
  const hasAsked = useRef(false);
  const [canPass, setCanPass] = useState(false);
  useEffect(
    () =>
      navigation.addListener("blur", () => {
        hasAsked.current = false;
      }),
    [navigation],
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
            if (isAvailable && !hasAsked.current) {
              hasAsked.current = true;
              confirm();
            }
          }
        };
        // If this check fails, the user can still enter a code.
        biometricStateHelper.canPassTwoFaWithBiometrics().then(offer, () => offer(false));
      },
      [biometricStateHelper, confirm],
    ),
  );
  return canPass && biometrics.localKeysExist;
}
