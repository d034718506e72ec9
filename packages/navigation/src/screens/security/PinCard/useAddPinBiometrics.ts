import { error } from "common";
import { ErrorRecognizerStatic, useRoot } from "core";
import { useEffect } from "react";
import { useNavigationGetIsFocused } from "ui";
import { useCheckPinContainer, useCheckPinTexts } from "../../../helpers/PinScreen";
import { useSecuritySteps } from "../steps";
import { useBiometryAlreadySet } from "./useBiometryAlreadySet";

/** Lets a finger take the place of the PIN, once the user has typed that. For observing views. */
export function useAddPinBiometrics() {
  const { biometricSettingsManager, biometrics } = useRoot();
  const steps = useSecuritySteps();
  const tellAlreadySet = useBiometryAlreadySet();
  const getIsFocused = useNavigationGetIsFocused();
  const isOn = biometrics.localKeysExist && biometricSettingsManager.hasSignInBiometrics();
  const isDone = getIsFocused() && isOn;
  // Also where the answer came after the window was turned, or while the user was elsewhere.
  useEffect(() => {
    if (isDone) {
      steps.backTo("PromptBiometricSettings");
    }
  }, [isDone, steps]);
  return useCheckPinContainer(
    async (pin) => {
      const answer = await biometricSettingsManager.addSignInBiometrics(pin);
      if (answer.success) {
        return answer;
      }
      tellAlreadySet(answer.left);
      return error(ErrorRecognizerStatic.getPinError(answer.left) ?? answer.left);
    },
    () => {},
    useCheckPinTexts(true),
  );
}
