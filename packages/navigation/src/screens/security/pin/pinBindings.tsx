/*
 * Builds the screens on which the user chooses a new PIN and switches biometrics on or off. The
 * old PIN arrives as a route parameter and goes to useChangePin, whose result drives
 * CreatePinScreen. The biometric screen supplies only the texts and leaves the switching to
 * BiometricSwitches.
 */
import { urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { BlockText, BlockTitle, SendTwoFaSpinner, SettingsBlock, SettingsPage } from "ui";
import { useAppNavigation, useLeaveScreenWhen, withRouteParams } from "../../../appNavigation";
import { CreatePinScreen } from "../../../parts/PinScreen";
import { BiometricSwitches } from "./BiometricSwitches";
import { useChangePin } from "./useChangePin";

export { EnableTwoFaBiometrics as PromptOtpToBiometricsBinding } from "./EnableTwoFaBiometrics";
export {
  EnableBiometricsPinPrompt as CheckBiometricsPinBinding,
  OldPinPrompt as CheckPinBinding,
} from "./pinPrompts";

/**
 * Asks for the new PIN. Leaves the screen if the old PIN is missing, which is the case if a link has opened the screen.
 */
export const PromptNewPinBinding = withRouteParams(
  observer(function NewPinScreen({ oldPin = "" }: { oldPin?: string }) {
    const { deviceInfo, externalLocation } = useRoot();
    const appNavigation = useAppNavigation();
    // What remains after taking out isSaving is onSuccess and screenTexts, which CreatePinScreen
    // gets as props.
    const { isSaving, ...props } = useChangePin(oldPin);
    // A missing parameter also counts here, because the default turns it into an empty string.
    useLeaveScreenWhen(oldPin === "", appNavigation.home);
    return (
      <>
        <CreatePinScreen
          {...props}
          appVersion={deviceInfo.getAppVersion()}
          onCancel={appNavigation.back}
          onErrorActionPress={() => void externalLocation.open(urlLinks.supportPin)}
        />
        <SendTwoFaSpinner visible={isSaving} />
      </>
    );
  }),
);

/**
 * EnableBiometricsPinPrompt returns here by the route name PromptBiometricSettings, both when it
 * has succeeded and when biometrics fail.
 */
export const PromptBiometricSettingsBinding = observer(function PromptBiometricSettingsBinding() {
  const strings = useStrings();
  return (
    <SettingsPage>
      <SettingsBlock>
        <BlockTitle>{strings["biometricSettings.enable"]}</BlockTitle>
        <BlockText>{strings["biometricSettings.choose"]}</BlockText>
        <BlockTitle>{strings["biometricSettings.confirm"]}</BlockTitle>
        <BiometricSwitches />
      </SettingsBlock>
    </SettingsPage>
  );
});
