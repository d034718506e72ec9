import { urlLinks, useRoot } from "core";
import { reaction, when } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useLayoutEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { PinScreen, useCheckPinTexts } from "../../../parts/PinScreen";
import { CheckPinBindingState } from "./CheckPinBindingState";

/** Asks the user for their PIN or biometrics. */
export const CheckPinBinding = observer(function CheckPinBinding() {
  const root = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const [state] = useState(() => new CheckPinBindingState(root));
  const texts = useCheckPinTexts();

  // Use a layout effect, so that the first frame already shows what was wrong with the last attempt.
  useLayoutEffect(() => {
    void state.refresh();
    return () => state.onUnmount();
  }, [state]);

  useEffect(
    () =>
      when(
        // Don't ask for biometrics until the app is active, because this screen can also open in the background, for
        // example after a push message has woken the app.
        () =>
          state.isBiometricsPromptAutomatic &&
          getIsFocused() &&
          state.canSignInWithBiometrics &&
          root.appWindowState.isActive,
        () => void state.activateBiometrics(),
      ),
    [root, state, getIsFocused],
  );

  // Clear the PIN, because someone else may return to the app. They must not find it half typed or about to be sent.
  useEffect(
    () =>
      reaction(
        () => root.appWindowState.isInBackground,
        () => state.setPinCode(""),
      ),
    [root, state],
  );

  return (
    <PinScreen
      appVersion={root.deviceInfo.getAppVersionWithBuildNumber()}
      texts={texts}
      getPin={state.getPinCode}
      setPin={state.setPinCode}
      getErrorText={state.errorText}
      onErrorActionPress={() => void root.externalLocation.open(urlLinks.supportPin)}
      onCancel={state.signOut}
      onBiometryPress={state.canSignInWithBiometrics ? state.activateBiometrics : undefined}
    />
  );
});
