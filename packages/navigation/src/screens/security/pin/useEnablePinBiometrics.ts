import { error } from "common";
import { ErrorRecognizerStatic, useRoot } from "core";
import { useAppNavigation, useCloseWhenBackgrounded } from "../../../appNavigation";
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
  return useCheckPinContainer(
    async (pin) => {
      const answer = await biometricSettingsManager.addSignInBiometrics(pin);
      if (answer.success) {
        return answer;
      }
      handleBiometricsError(answer.left);
      return error(ErrorRecognizerStatic.getPinError(answer.left) ?? answer.left);
    },
    () => appNavigation.backTo("PromptBiometricSettings"),
    useCheckPinTexts(true),
  );
}
