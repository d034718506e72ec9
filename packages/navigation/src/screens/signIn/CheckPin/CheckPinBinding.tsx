import { urlLinks, useRoot } from "core";
import { reaction, when } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useLayoutEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { PinScreen, useCheckPinTexts } from "../../../parts/PinScreen";
import { CheckPinBindingState } from "./CheckPinBindingState";

/** A user whom the app knows proves that it is still he. */
export const CheckPinBinding = observer(function CheckPinBinding() {
  const root = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const [state] = useState(() => new CheckPinBindingState(root));
  const texts = useCheckPinTexts();

  // The first thing on show is already what was wrong with the last attempt.
  useLayoutEffect(() => {
    void state.refresh();
    return () => state.onUnmount();
  }, [state]);

  useEffect(
    () =>
      when(
        // A push message can lead here while the user is in another app.
        () => getIsFocused() && state.canSignInWithBiometrics && root.appWindowState.isActive,
        () => void state.activateBiometrics(),
      ),
    [root, state, getIsFocused],
  );

  // Somebody else may come back, and find three digits typed or a full PIN on its way.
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
