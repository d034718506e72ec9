import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { BodyTag } from "ui/cards";
import { StepHeader, useAppNavigation } from "../../../appNavigation";
import { CheckPin, PinScreen, useCheckPinContainer, useSecurePinTextsOld } from "../../../parts/PinScreen";
import { useEnablePinBiometrics } from "./useEnablePinBiometrics";
import { usePinValidation } from "./usePinValidation";

/** Asks for the current PIN before the user chooses a new one. */
export const OldPinPrompt = observer(function OldPinPrompt() {
  const { deviceInfo } = useRoot();
  const appNavigation = useAppNavigation();
  const check = useCheckPinContainer(
    usePinValidation(),
    (oldPin) => appNavigation.replace("PromptNewPin", { oldPin }),
    useSecurePinTextsOld(),
  );
  return <PinPrompt {...check} appVersion={deviceInfo.getAppVersion()} />;
});

/** Asks for the PIN before biometrics replace it. */
export const EnableBiometricsPinPrompt = observer(function EnableBiometricsPinPrompt() {
  const { deviceInfo } = useRoot();
  return <PinPrompt {...useEnablePinBiometrics()} appVersion={deviceInfo.getAppVersionWithBuildNumber()} />;
});

/** Takes up the whole screen on the phone, and is the content of a card in wide windows. */
const PinPrompt = observer(function PinPrompt({
  getPinCode,
  setPinCode,
  appVersion,
  ...check
}: ReturnType<typeof useCheckPinContainer> & { appVersion: string }) {
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const pin = { ...check, getPin: getPinCode, setPin: setPinCode };
  return useIsDimensions("lg") ? (
    <>
      <StepHeader title={strings["lgSecureSettingsScreen.pinCardTitle"]} />
      <BodyTag>
        <CheckPin {...pin} />
      </BodyTag>
    </>
  ) : (
    <PinScreen {...pin} appVersion={appVersion} onCancel={appNavigation.back} />
  );
});
