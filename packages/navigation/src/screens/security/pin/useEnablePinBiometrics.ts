import { CANCELLATION_ERROR, error, success } from "common";
import { ErrorRecognizerStatic, useRoot } from "core";
import { useAppNavigation, useCloseWhenBackgrounded, useLeaveScreenWhen } from "../../../appNavigation";
import { useChangeWithTwoFaState } from "../../../parts";
import { useCheckPinContainer, useCheckPinTexts } from "../../../parts/PinScreen";
import { useBiometricsErrorHandler } from "./useBiometricsErrorHandler";

/** Lets biometrics replace the PIN, after the user has entered it. Only use this in observer components. */
export function useEnablePinBiometrics() {
  const { biometricSettingsManager } = useRoot();
  const appNavigation = useAppNavigation();
  const handleBiometricsError = useBiometricsErrorHandler();
  // Close this step when the user leaves the app. Otherwise, someone else could open the step and put the phone back.
  // The phone's owner would mistake the step for the app's lock screen, enter the PIN, and so allow the other person's
  // fingerprint.
  useCloseWhenBackgrounded();
  const attempts = useChangeWithTwoFaState({});
  // Leave this step once biometrics replace the PIN, even if the answer arrived after a change of layout.
  useLeaveScreenWhen(biometricSettingsManager.hasSignInBiometrics(), () =>
    appNavigation.backTo("PromptBiometricSettings"),
  );
  return useCheckPinContainer(
    async (pin) => {
      const answer = await biometricSettingsManager.addSignInBiometrics(pin, attempts.begin());
      // The attempt is cancelled if the user leaves the screen. Don't report this as a wrong PIN.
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
