/*
 * Describes three steps as data: install an app, add the setup key to it, and enter a code.
 * `useSetupKeyActions` supplies the key and the handlers, and `LinkAuthenticatorBaseScreen`
 * displays the steps in the order of the array. The copy handler and the error go to the base
 * screen, because they don't belong to a single entry of the list.
 */
import { TwoFaProviderKind } from "api";
import { useStrings } from "core";
import { observer } from "mobx-react-lite";
import { CodeSvg, DownloadArrowDownSvg, DownloadSvg, QrCodeCrossedSvg, QrSvg } from "ui/icons";
import { LinkAuthenticatorBaseScreen } from "./LinkAuthenticatorBaseScreen";
import { useSetupKeyActions } from "./useSetupKeyActions";

/** Lists the steps that set up one-time codes in an authenticator app, on this device or another one. */
export const LinkAuthenticatorCommonProviderScreen = observer(
  function LinkAuthenticatorCommonProviderScreen() {
    const strings = useStrings();
    // `secret` is undefined as long as there is no key. The buttons that need it are disabled
    // until then, but the download button isn't, since the user can install an app without a key.
    const { secret, ...actions } = useSetupKeyActions(TwoFaProviderKind.Common);
    // In the second step, the order of the buttons matters: the first one fills the row, and the
    // QR button after it stays as small as its icon. That button has no title, so it needs an
    // accessibility label.
    return (
      <LinkAuthenticatorBaseScreen
        onCopySecret={actions.onCopySecret}
        error={actions.error}
        stepsList={[
          {
            title: strings["2FA.enableAuth.step1.title"],
            description: strings["2FA.enableAuth.step1.desc"],
            Icon: DownloadArrowDownSvg,
            actionList: [
              {
                testID: "download",
                title: strings["2FA.enableAuth.step1.button"],
                Icon: DownloadSvg,
                onPress: actions.onInstallAuthenticator,
              },
            ],
          },
          {
            title: strings["2FA.enableAuth.step2.title"],
            description: strings["2FA.enableAuth.step2.desc"],
            Icon: QrCodeCrossedSvg,
            secret: secret ?? "",
            warning: strings["2FA.enableAuth.step2.warning"],
            onHelp: actions.explainKey,
            actionList: [
              {
                testID: "open_app",
                title: strings["2FA.enableAuth.step2.button"],
                disabled: !secret,
                onPress: actions.onOpenAuthenticator,
              },
              {
                testID: "key_faq_icon",
                accessibilityLabel: strings["2FA.enableAuth.step2.showQR"],
                Icon: QrSvg,
                disabled: !secret,
                onPress: actions.showQr,
              },
            ],
          },
          {
            title: strings["2FA.enableAuth.step3.title"],
            description: strings["2FA.enableAuth.step3.desc"],
            Icon: CodeSvg,
            actionList: [
              {
                testID: "secure_tfa_enter_code_btn",
                title: strings["2FA.enableAuth.step3.button"],
                disabled: !secret,
                onPress: actions.enterCode,
              },
            ],
          },
        ]}
      />
    );
  },
);
