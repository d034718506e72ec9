import { openSystemSettings } from "common/views";
import { useRoot } from "core";
import { useAppNavigation } from "../../../appNavigation";
import { useOneTaskAtATime } from "../../../parts";

/**
 * Returns the state and the handlers of the switches that let biometrics replace the PIN and one-time codes. Only use
 * this in observer components.
 */
export function useBiometricSwitches() {
  const {
    accountStore,
    biometricSettingsManager: manager,
    biometrics,
    flashMessage,
    localization,
  } = useRoot();
  const appNavigation = useAppNavigation();

  /**
   * Asks for the user's biometrics, and returns whether the device has recognized them. If the device can't check them,
   * a message says why.
   */
  const canSwitchOn = async (): Promise<boolean> => {
    const hasSensor = await biometrics.isSensorAvailable();
    if (!hasSensor || !(await biometrics.isEnrolled())) {
      flashMessage.showMessage({
        title: hasSensor ? "biometricsError.notEnrolled" : "biometricsError.setUp",
        variant: "danger",
        onPress: openSystemSettings,
      });
      return false;
    }
    const answer = await biometrics.simplePrompt({
      promptMessage: localization.getTranslation("biometricsError.isRequired"),
      cancelButtonText: localization.getTranslation("promptBiometric.cancel"),
    });
    return answer.success && answer.right;
  };
  const [toggle] = useOneTaskAtATime(
    async (isOn: boolean, switchOff: () => Promise<unknown>, confirm: () => void) => {
      if (isOn) {
        await switchOff();
      } else if (await canSwitchOn()) {
        confirm();
      }
    },
  );
  return {
    hasSignInBiometrics: () => manager.hasSignInBiometrics(),
    hasTwoFaBiometrics: () => manager.hasTwoFaBiometrics(),
    toggleSignInBiometrics: () =>
      toggle(
        manager.hasSignInBiometrics(),
        () => manager.removeSignInBiometrics(),
        () => appNavigation.open("CheckBiometricsPin"),
      ),
    toggleTwoFaBiometrics: () => {
      if (!accountStore.account?.tfa) {
        flashMessage.showMessage({ title: "errors.twoFaRequired", variant: "danger" });
        return;
      }
      return toggle(
        manager.hasTwoFaBiometrics(),
        () => manager.removeTwoFaBiometrics(),
        () => appNavigation.open("PromptOtpToBiometrics"),
      );
    },
  };
}
