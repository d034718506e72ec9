import { TwoFaProviderKind } from "api";
import { type RouteParams, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useNavigationGetIsFocused } from "ui";
import { useAppNavigation, useCloseWhenCovered, useLeaveScreenWhen } from "../../../appNavigation";
import { TwoFaCardSetCode, useTwoFaConfirmedChange } from "../../../parts";
import { AddTelegram } from "./AddTelegram";
import { useFinishTwoFaSetup } from "./useFinishTwoFaSetup";

type Params = Pick<RouteParams<"PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE">, "providerKind" | "secret">;

/**
 * Asks for the first code of a new provider, which proves that the provider has the setup key. If Telegram is added as
 * a second provider, there is no setup key, and the user enters a code of their current provider instead.
 */
export const EnableTwoFa = observer(function EnableTwoFa({ providerKind, secret }: Params) {
  const appNavigation = useAppNavigation();
  const isSecondProvider = providerKind === TwoFaProviderKind.Telegram && !secret;
  const isFirstProvider = providerKind && secret;
  useLeaveScreenWhen(!isSecondProvider && !isFirstProvider, () =>
    appNavigation.backTo("ListSecuritySettings"),
  );
  if (isSecondProvider) {
    return <AddTelegram />;
  }
  return isFirstProvider ? <FirstCode providerKind={providerKind} secret={secret} /> : null;
});

/** Enables two-factor authentication after the user has entered the first code. */
const FirstCode = observer(function FirstCode({
  providerKind,
  secret,
}: {
  providerKind: TwoFaProviderKind;
  secret: string;
}) {
  const { accountStore, flashMessage, otp, tovrinWalletJsonRpcClient, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const getIsFocused = useNavigationGetIsFocused();
  const appNavigation = useAppNavigation();
  const finish = useFinishTwoFaSetup();
  useCloseWhenCovered();
  const isByTelegram = providerKind === TwoFaProviderKind.Telegram;
  const confirmation = useTwoFaConfirmedChange({
    method: "accounts.totp.set",
    isCodeOnly: true,
    async send({ code_2fa, utc_2fa }) {
      if (!isByTelegram && accountStore.account?.telegram_uid) {
        // An unfinished setup may have left Telegram active. Remove it, because the linked Telegram account may belong
        // to a stranger, who would then receive the user's codes. Ignore errors, because the server may refuse to
        // remove Telegram if it isn't active.
        await otp.removeTelegramChannel();
      }
      const enabled = await tovrinWalletJsonRpcClient.call("accounts.totp.set", {
        code: code_2fa,
        utc_2fa,
        channel: providerKind,
        secret,
      });
      if (enabled.success) {
        await tovrinWalletJsonRpcClient.call("accounts.totp.channels.set", {
          add_to_channels: isByTelegram ? [providerKind] : [],
        });
        await twoFaSettingsState.refresh();
      }
      return enabled;
    },
    onDone: finish,
    telegramCode: isByTelegram ? { secret } : null,
    onTelegramFailure() {
      if (getIsFocused()) {
        flashMessage.showMessage({ title: "Something went wrong. Try later", variant: "danger" });
      }
    },
    isObsolete: accountStore.account?.tfa === true,
    leave: finish,
  });
  return (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings["secureTwoFactorAuthScreen.enableButton"]}
      titleText={strings["secureTwoFactorAuthScreen.activateTwoFactorAuth.title"]}
      isRequestCodeFromClipboard={!twoFaSettingsState.currentTwoFaProvider}
      onBack={() =>
        isByTelegram
          ? appNavigation.backTo("ListSecuritySettings")
          : appNavigation.open("LinkAuthenticator", { providerKind })
      }
    />
  );
});
