import { useRoute } from "@react-navigation/native";
import { useRoot } from "core";
import { useCallback, useState } from "react";
import { useLoadWhenReady } from "../useLoadWhenReady";

/**
 * Whether the user may confirm with his finger or face in place of a code. He is asked for it at once, unless a link
 * opened the screen: nobody else may start a confirmation.
 */
export function useCanPassTwoFaWithBiometrics(confirm: () => unknown): boolean {
  const { biometricStateHelper } = useRoot();
  const isOpenedByLink = useRoute().path !== undefined;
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
        biometricStateHelper.canPassTwoFaWithBiometrics().then(offer, () => offer(false));
      },
      [biometricStateHelper, confirm, isOpenedByLink],
    ),
  );
  return canPass;
}
