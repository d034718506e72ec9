/*
 * Describes three steps as data and leaves their display to `LinkAuthenticatorBaseScreen`, which
 * numbers them in the order of the array. The setup key and the handlers of the buttons come from
 * one call of `useSetupKeyActions`. The user gets the key in the first step, opens the password
 * manager in the second and goes on to enter a code in the third. All three buttons stay disabled
 * until there is a key.
 */
import { TwoFaProviderKind } from "api";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { CodeSvg, PlusSvg, QrCodeCrossedSvg, QrSvg } from "ui/icons";
import { LinkAuthenticatorBaseScreen } from "./LinkAuthenticatorBaseScreen";
import { useSetupKeyActions } from "./useSetupKeyActions";

/** Lists the steps that set up one-time codes in the password manager of Apple devices. */
export const LinkAuthenticatorAppleKmScreen = observer(function LinkAuthenticatorAppleKmScreen() {
  const strings = useStrings();
  // While `secret` is undefined, the first step passes an empty string instead.
  // `LinkAuthenticatorStep` leaves out the key box for undefined, so the steps below would move
  // when the key arrives.
  const { secret, ...actions } = useSetupKeyActions(TwoFaProviderKind.Akm);
  return (
    <LinkAuthenticatorBaseScreen
      onCopySecret={actions.onCopySecret}
      error={actions.error}
      stepsList={[
        {
          title: strings["2FA.enableApplePasswords.step1.title"],
          description: strings["2FA.enableApplePasswords.step1.desc"],
          Icon: QrCodeCrossedSvg,
          secret: secret ?? "",
          warning: strings["2FA.enableApplePasswords.step1.warning"],
          onHelp: actions.explainKey,
          actionList: [
            {
              testID: "show_qr",
              title: strings["2FA.enableApplePasswords.step1.button"],
              Icon: QrSvg,
              disabled: !secret,
              onPress: actions.showQr,
            },
          ],
        },
        {
          title: strings["2FA.enableApplePasswords.step2.title"],
          description: strings["2FA.enableApplePasswords.step2.desc"],
          Icon: PlusSvg,
          actionList: [
            {
              testID: "apple_passwords",
              title: strings["2FA.enableApplePasswords.step2.button"],
              disabled: !secret,
              onPress: actions.onOpenAuthenticator,
            },
          ],
        },
        {
          title: strings["2FA.enableApplePasswords.step3.title"],
          description: strings["2FA.enableApplePasswords.step3.desc"],
          Icon: CodeSvg,
          actionList: [
            {
              testID: "secure_tfa_enter_code_btn",
              title: strings["2FA.enableApplePasswords.step3.button"],
              disabled: !secret,
              onPress: actions.enterCode,
            },
          ],
        },
      ]}
    />
  );
});
