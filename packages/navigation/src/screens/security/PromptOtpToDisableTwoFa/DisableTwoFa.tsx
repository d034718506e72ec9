import { TwoFaProviderKind } from "api";
import { type RouteParams, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { InfoBlock } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { TwoFaCardSetCode, useTwoFaConfirmedChange } from "../../../parts";

const { Telegram } = TwoFaProviderKind;

type Params = RouteParams<"PROMPT_OTP_TO_DISABLE_TWO_FA_ROUTE">;

/**
 * Disables two-factor authentication. If `redirectToEnableKind` is set, it then opens the steps for this new provider.
 */
export const DisableTwoFa = observer(function DisableTwoFa({ providerKind, redirectToEnableKind }: Params) {
  const { accountStore, flashMessage, layoutHelperState, tovrinWalletJsonRpcClient, twoFaSettingsState } =
    useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const { isLarge } = layoutHelperState;
  const { currentTwoFaProvider, additionalTwoFaProvider } = twoFaSettingsState;
  // Also offer codes by Telegram if the provider is unknown, because the user might otherwise have no way to get a
  // code. Don't offer them once two-factor authentication is off, because there is no provider then.
  const isByTelegram =
    accountStore.account?.tfa !== false &&
    (!currentTwoFaProvider ||
      [providerKind, currentTwoFaProvider, additionalTwoFaProvider].includes(Telegram));
  const finish = () => {
    if (redirectToEnableKind) {
      appNavigation.replace("LinkAuthenticator", { providerKind: redirectToEnableKind });
      return;
    }
    appNavigation.backTo("ListSecuritySettings");
    flashMessage.showMessage({
      title: "secureTwoFactorAuthScreen.disableTwoFactorAuth.successMessage",
      variant: "danger",
    });
  };
  const confirmation = useTwoFaConfirmedChange({
    method: "accounts.totp.delete",
    async send(proof) {
      // Read the active providers first, because the list may already have changed when the server answers.
      const disabledKinds = twoFaSettingsState.channels.filter((kind) => kind === providerKind);
      const disabled = await tovrinWalletJsonRpcClient.call("accounts.totp.delete", proof);
      if (disabled.success) {
        // On the phone, the app relies on the server to remove the provider.
        if (providerKind && isLarge) {
          await tovrinWalletJsonRpcClient.call("accounts.totp.channels.set", {
            delete_from_channels: disabledKinds,
          });
        }
        await twoFaSettingsState.refresh();
      }
      return disabled;
    },
    onDone: finish,
    // On the phone, only request a code by Telegram automatically if the user is disabling Telegram. Otherwise, they
    // can request one themselves.
    telegramCode: isByTelegram ? { isOnDemand: !isLarge && providerKind !== Telegram } : null,
    leave: finish,
  });
  return (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings["screenTitle.disableTwoFactorAuth"]}
      titleText={strings["2FA.disable2FA.desc"]}
      InfoBlock={Warning}
      onBack={appNavigation.back}
    />
  );
});

const Warning = observer(function Warning() {
  return <InfoBlock kind="warning" text={useStrings()["2FA.disable2FA.warning"]} />;
});
