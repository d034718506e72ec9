/*
 * Asks for a one-time code and passes it to the biometric settings manager, which adds biometrics
 * for two-factor authentication. Success and the back button both lead to the biometric switches,
 * while failures go to the shared biometrics error handler.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation, useCloseWhenBackgrounded } from "../../../appNavigation";
import { TwoFaCardSetCode, useTwoFaConfirmedChange } from "../../../parts";
import { useBiometricsErrorHandler } from "./useBiometricsErrorHandler";

/** Lets biometrics replace one-time codes, after the user has entered a code. */
export const EnableTwoFaBiometrics = observer(function EnableTwoFaBiometrics() {
  const { biometricSettingsManager } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const toSwitches = () => appNavigation.backTo("PromptBiometricSettings");
  useCloseWhenBackgrounded({ mayReturn: true });
  const confirmation = useTwoFaConfirmedChange({
    method: "accounts.biometrics.2fa.add",
    isCodeOnly: true,
    // Of what the confirmation supplies, only the code is used; the manager makes the change
    // itself.
    send: ({ code_2fa }) => biometricSettingsManager.addTwoFaBiometrics(code_2fa),
    onDone: toSwitches,
    onError: useBiometricsErrorHandler(),
  });
  return (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings["screenTitle.biometric"]}
      titleText={strings["promptOtpToBiometrics.title"]}
      onBack={toSwitches}
    />
  );
});
