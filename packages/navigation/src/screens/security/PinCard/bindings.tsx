import { CommonActions } from "@react-navigation/native";
import { ROOT, urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { BlockText, BlockTitle, SendTwoFaSpinner, SettingsBlock, SettingsPage } from "ui";
import type { PhoneScreenProps } from "../../../helpers";
import {
  CreatePinScreen,
  PinScreen,
  useCheckPinContainer,
  useSecurePinTextsOld,
} from "../../../helpers/PinScreen";
import { closePrompt, useSecuritySteps } from "../steps";
import { BiometricSwitches } from "./BiometricSwitches";
import { OtpToBiometrics } from "./OtpToBiometrics";
import { useAddPinBiometrics } from "./useAddPinBiometrics";
import { useNewPin } from "./useNewPin";
import { usePinValidation } from "./usePinValidation";

export const CheckPinBinding = observer(function CheckPinBinding(screen: PhoneScreenProps<"CheckPin">) {
  const steps = useSecuritySteps();
  const check = useCheckPinContainer(
    usePinValidation(),
    (oldPin) => steps.replace("PromptNewPin", { oldPin }),
    useSecurePinTextsOld(),
  );
  return <PinQuestion check={check} onCancel={() => closePrompt(screen)} />;
});

export const CheckBiometricsPinBinding = observer(function CheckBiometricsPinBinding(
  screen: PhoneScreenProps<"CheckBiometricsPin">,
) {
  return <PinQuestion check={useAddPinBiometrics()} onCancel={() => closePrompt(screen)} />;
});

const PinQuestion = observer(function PinQuestion({
  check,
  onCancel,
}: {
  check: ReturnType<typeof useCheckPinContainer>;
  onCancel: () => void;
}) {
  const { deviceInfo } = useRoot();
  return (
    <PinScreen
      appVersion={deviceInfo.getAppVersion()}
      texts={check.texts}
      getPin={check.getPinCode}
      setPin={check.setPinCode}
      getErrorShown={check.getErrorShown}
      onErrorActionPress={check.onErrorActionPress}
      onCancel={onCancel}
    />
  );
});

/** Without the old PIN, which no link can bring along, there is nothing to do here. */
export const PromptNewPinBinding = observer(function PromptNewPinBinding(
  screen: PhoneScreenProps<"PromptNewPin">,
) {
  const { deviceInfo, externalLocation } = useRoot();
  const { navigation, route } = screen;
  const oldPin = route.params?.oldPin;
  const { isSaving, ...props } = useNewPin(oldPin ?? "");
  useEffect(() => {
    if (!oldPin) {
      navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: ROOT }] }));
    }
  }, [oldPin, navigation]);
  return (
    <>
      <CreatePinScreen
        {...props}
        appVersion={deviceInfo.getAppVersion()}
        onCancel={() => closePrompt(screen)}
        onErrorActionPress={() => void externalLocation.open(urlLinks.supportPin)}
      />
      <SendTwoFaSpinner visible={isSaving} />
    </>
  );
});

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

export function PromptOtpToBiometricsBinding() {
  return <OtpToBiometrics />;
}
