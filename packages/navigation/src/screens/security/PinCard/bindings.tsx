/*
 * Connects the PIN and biometric steps to their hooks and to the navigation. Both PIN checks share
 * `PinQuestion` and differ only in the check they pass to it: one hands the old PIN on to
 * `PromptNewPin`, the other uses the PIN to turn on biometrics.
 */
import { CommonActions } from "@react-navigation/native";
import { ROOT, urlLinks, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { BlockText, BlockTitle, SendTwoFaSpinner, SettingsBlock, SettingsPage } from "ui";
import {
  CreatePinScreen,
  PinScreen,
  useCheckPinContainer,
  useSecurePinTextsOld,
} from "../../../parts/PinScreen";
import type { PhoneScreenProps } from "../../../way";
import { useWay } from "../../../way";
import { BiometricSwitches } from "./BiometricSwitches";
import { OtpToBiometrics } from "./OtpToBiometrics";
import { useAddPinBiometrics } from "./useAddPinBiometrics";
import { useNewPin } from "./useNewPin";
import { usePinValidation } from "./usePinValidation";

export const CheckPinBinding = observer(function CheckPinBinding() {
  const way = useWay();
  // The old PIN travels on as a route parameter, because `useNewPin` sends it to the server
  // together with the new one.
  const check = useCheckPinContainer(
    usePinValidation(),
    (oldPin) => way.replace("PromptNewPin", { oldPin }),
    useSecurePinTextsOld(),
  );
  return <PinQuestion check={check} />;
});

/**
 * Needs no navigation of its own for success: `useAddPinBiometrics` goes back to
 * `PromptBiometricSettings` once biometrics are on and the screen has the focus.
 */
export const CheckBiometricsPinBinding = observer(function CheckBiometricsPinBinding() {
  return <PinQuestion check={useAddPinBiometrics()} />;
});

/**
 * Passes the PIN and the error state on as getters without calling them, so they are read where
 * `PinScreen` calls them, not here.
 */
const PinQuestion = observer(function PinQuestion({
  check,
}: {
  check: ReturnType<typeof useCheckPinContainer>;
}) {
  const { deviceInfo } = useRoot();
  const way = useWay();
  return (
    <PinScreen
      appVersion={deviceInfo.getAppVersion()}
      texts={check.texts}
      getPin={check.getPinCode}
      setPin={check.setPinCode}
      getErrorShown={check.getErrorShown}
      onErrorActionPress={check.onErrorActionPress}
      onCancel={way.back}
    />
  );
});

/** Without the old PIN, which no link can bring along, there is nothing to do here. */
export const PromptNewPinBinding = observer(function PromptNewPinBinding(
  screen: PhoneScreenProps<"PromptNewPin">,
) {
  const { deviceInfo, externalLocation } = useRoot();
  const way = useWay();
  const { navigation, route } = screen;
  const oldPin = route.params?.oldPin;
  // Hooks must run on each render, so this one can't be skipped when `oldPin` is missing.
  // `isSaving` is taken out of the props because it controls the spinner, not `CreatePinScreen`.
  const { isSaving, ...props } = useNewPin(oldPin ?? "");
  // Navigation is a side effect, so it has to wait until after the render. The reset makes `ROOT`
  // the only route, which leaves no way back to this step.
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
        onCancel={way.back}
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

/**
 * Needs no wrapper, and only gets a name that matches the other bindings.
 */
export const PromptOtpToBiometricsBinding = OtpToBiometrics;
