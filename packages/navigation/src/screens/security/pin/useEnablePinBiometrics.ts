import { CANCELLATION_ERROR, error, success } from "common";
import { ErrorRecognizerStatic, useRoot } from "core";
import { useAppNavigation, useCloseInBackground, useLeaveWhen } from "../../../appNavigation";
import { useAttempts } from "../../../parts";
import { useCheckPinContainer, useCheckPinTexts } from "../../../parts/PinScreen";
import { useBiometricsErrorHandler } from "./useBiometricsErrorHandler";

/** Lets a finger take the place of the PIN, once the user has typed that. For observing views. */
export function useEnablePinBiometrics() {
  const { biometricSettingsManager } = useRoot();
  const way = useAppNavigation();
  const handleBiometricsError = useBiometricsErrorHandler();
  // The owner would take the question for the lock of the app, and switch on the finger of whoever has opened it.
  useCloseInBackground();
  const attempts = useAttempts("finger for the PIN", {});
  // Also where the answer came after the window was turned.
  useLeaveWhen(biometricSettingsManager.hasSignInBiometrics(), () => way.backTo("PromptBiometricSettings"));
  return useCheckPinContainer(
    async (pin) => {
      const answer = await biometricSettingsManager.addSignInBiometrics(pin, attempts.begin());
      // Nothing is wrong with the PIN of who has left.
      if (answer.success || answer.left.kind === CANCELLATION_ERROR) {
        return success();
      }
      handleBiometricsError(answer.left);
      return error(ErrorRecognizerStatic.getPinError(answer.left) ?? answer.left);
    },
    () => {},
    useCheckPinTexts(true),
  );
}
