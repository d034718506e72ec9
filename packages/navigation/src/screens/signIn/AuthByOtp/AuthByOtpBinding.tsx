/*
 * Connects the screen for the second factor to the sign-in. AuthByOtpBindingState decides whether
 * to offer biometrics and which provider sends the codes, while a typed code goes straight to
 * authHelper. Gaining focus starts both the biometric prompt and the lookup of the provider.
 */
import { TwoFaProviderKind } from "api";
import { batchDisposers } from "common";
import { useRoot, useSendTelegramOtp, useStrings } from "core";
import { reaction, when } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { useBaseErrorDescription, useNavigationGetIsFocused } from "ui";
import { FORCED, SubmitOtpScreen } from "../../../parts/SubmitOtp";
import { AuthByOtpBindingState } from "./AuthByOtpBindingState";

/** Asks for the second factor when the user signs in. */
export const AuthByOtpBinding = observer(function AuthByOtpBinding() {
  const root = useRoot();
  const strings = useStrings();
  const getIsFocused = useNavigationGetIsFocused();
  const [getError, setError, resetError] = useBaseErrorDescription();
  const { interval, resetInterval, sendRestOtp } = useSendTelegramOtp();
  const [state] = useState(() => new AuthByOtpBindingState(root));

  // The two subscriptions differ on purpose: when fires once, so the biometric prompt opens by
  // itself just the first time the screen has focus, whereas the reaction looks up the provider
  // again each time focus returns. Both end when the screen unmounts.
  useEffect(
    () =>
      batchDisposers(
        when(getIsFocused, () => void state.passBiometrics()),
        reaction(getIsFocused, (isFocused) => isFocused && void state.refreshProvider(), {
          fireImmediately: true,
        }),
      ),
    [state, getIsFocused],
  );

  // Handles just the failure, whose description appears on the screen. A successful sign-in needs
  // no step here.
  const signIn = async (code: string) => {
    const signedIn = await root.authHelper.signInByOtp({ code });
    if (!signedIn.success) {
      setError(signedIn.left);
    }
  };
  return (
    <SubmitOtpScreen
      layout={FORCED}
      titleText={strings["twoFactorAuthScreen.title"]}
      appVersion={root.deviceInfo.getAppVersionWithBuildNumber()}
      getError={getError}
      resetError={resetError}
      onSubmit={signIn}
      onCancel={() => void root.authHelper.signOut({ reason: "AuthByOtpBinding" })}
      onTwoFaResendCode={state.twoFaProvider === TwoFaProviderKind.Telegram ? sendRestOtp : undefined}
      resendCodeInterval={interval}
      resetInterval={resetInterval}
      showBiometricButton={state.showBiometricButton}
      onBiometricPress={state.passBiometrics}
    />
  );
});
