import { openSystemSettings } from "common/views";
import { useRoot } from "core";
import { useOneAtATime } from "../../../parts";
import { useWay } from "../../../way";

/** What finger and face replace, and how to change that. For observing views. */
export function useBiometricSwitches() {
  const {
    accountStore,
    biometricSettingsManager: manager,
    biometrics,
    flashMessage,
    localization,
  } = useRoot();
  const way = useWay();

  /** The device has a sensor, and knows the user. */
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
  const [toggle] = useOneAtATime(
    async (isOn: boolean, switchOff: () => Promise<unknown>, confirm: () => void) => {
      if (isOn) {
        await switchOff();
      } else if (await canSwitchOn()) {
        confirm();
      }
    },
  );
  // Without its key a finger is good for nothing, whatever the server says: who presses the switch means to have it on.
  const hasSignInBiometrics = () => biometrics.localKeysExist && manager.hasSignInBiometrics();
  const hasTwoFaBiometrics = () => biometrics.localKeysExist && manager.hasTwoFaBiometrics();
  return {
    hasSignInBiometrics,
    hasTwoFaBiometrics,
    toggleSignInBiometrics: () =>
      toggle(
        hasSignInBiometrics(),
        () => manager.removeSignInBiometrics(),
        () => way.open("CheckBiometricsPin"),
      ),
    toggleTwoFaBiometrics: () => {
      if (!accountStore.account?.tfa) {
        flashMessage.showMessage({ title: "errors.twoFaRequired", variant: "danger" });
        return;
      }
      return toggle(
        hasTwoFaBiometrics(),
        () => manager.removeTwoFaBiometrics(),
        () => way.open("PromptOtpToBiometrics"),
      );
    },
  };
}
