import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useIsDimensions } from "ui";
import { BodyTag } from "ui/cards";
import { StepHeader, useAppNavigation, useCloseInBackground } from "../../../appNavigation";
import { CheckPin, PinScreen, useCheckPinContainer, useSecurePinTextsOld } from "../../../parts/PinScreen";
import { useEnablePinBiometrics } from "./useEnablePinBiometrics";
import { usePinValidation } from "./usePinValidation";

/** Before the user chooses a new PIN. */
export const OldPinPrompt = observer(function OldPinPrompt() {
  const { deviceInfo } = useRoot();
  const way = useAppNavigation();
  // Somebody else might find three digits typed, or get the answer to a PIN that he doesn't know.
  useCloseInBackground();
  const check = useCheckPinContainer(
    usePinValidation(),
    (oldPin) => way.replace("PromptNewPin", { oldPin }),
    useSecurePinTextsOld(),
  );
  return <PinPrompt {...check} appVersion={deviceInfo.getAppVersion()} />;
});

/** Before a finger takes its place. */
export const BiometricsPinPrompt = observer(function BiometricsPinPrompt() {
  const { deviceInfo } = useRoot();
  return <PinPrompt {...useEnablePinBiometrics()} appVersion={deviceInfo.getAppVersionWithBuildNumber()} />;
});

/** A whole screen on the phone, in wide windows the content of the card. */
const PinPrompt = observer(function PinPrompt({
  getPinCode,
  setPinCode,
  appVersion,
  ...check
}: ReturnType<typeof useCheckPinContainer> & { appVersion: string }) {
  const strings = useStrings();
  const way = useAppNavigation();
  const pin = { ...check, getPin: getPinCode, setPin: setPinCode };
  return useIsDimensions("lg") ? (
    <>
      <StepHeader title={strings["lgSecureSettingsScreen.pinCardTitle"]} />
      <BodyTag>
        <CheckPin {...pin} />
      </BodyTag>
    </>
  ) : (
    <PinScreen {...pin} appVersion={appVersion} onCancel={way.back} />
  );
});
