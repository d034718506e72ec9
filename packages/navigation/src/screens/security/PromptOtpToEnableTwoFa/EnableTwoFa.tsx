import { TwoFaProviderKind } from "api";
import { type RouteParams, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { TwoFaCardSetCode, useConfirmedChange } from "../../../parts";
import { useGoOnWhen, useWay } from "../../../way";
import { useLateSuccess } from "../useLateSuccess";
import { useNearestRouteNavigation } from "./useNearestRouteNavigation";

type Params = Pick<RouteParams<"PROMPT_OTP_TO_ENABLE_TWO_FA_ROUTE">, "providerKind" | "secret">;

/** The first code shows that the provider has the key. It switches two-factor authentication on, or adds Telegram to it. */
export const EnableTwoFa = observer(function EnableTwoFa({ providerKind, secret }: Params) {
  const { accountStore, flashMessage, tovrinWalletJsonRpcClient, twoFaSettingsState } = useRoot();
  const strings = useStrings();
  const way = useWay();
  const returnToNearestRoute = useNearestRouteNavigation();
  // While it is on, the server has the key.
  const newSecret = accountStore.account?.tfa ? undefined : secret;
  const isByTelegram = providerKind === TwoFaProviderKind.Telegram;

  const finish = () => {
    flashMessage.showMessage({
      title: "secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage",
      variant: "success",
    });
    if (!returnToNearestRoute()) {
      way.backTo("ShowTwoFaSettings");
    }
  };
  const confirmation = useConfirmedChange({
    method: "accounts.totp.set",
    isCodeOnly: true,
    async send({ code_2fa, utc_2fa }) {
      const enabled = await tovrinWalletJsonRpcClient.call("accounts.totp.set", {
        code: code_2fa,
        utc_2fa,
        channel: providerKind,
        secret: newSecret,
      });
      if (enabled.success) {
        await twoFaSettingsState.refresh();
      }
      return enabled;
    },
    onDone: finish,
    telegramCode: isByTelegram ? [providerKind, { forceChannel: true }, newSecret] : null,
  });

  const channels = Object.keys(accountStore.account?.totp_settings.channels ?? {});
  useLateSuccess(
    confirmation,
    channels.some((kind) => kind === providerKind),
    finish,
  );

  useGoOnWhen(!providerKind, () => way.backTo("ListSecuritySettings"));
  return providerKind ? (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings["secureTwoFactorAuthScreen.enableButton"]}
      titleText={strings["secureTwoFactorAuthScreen.activateTwoFactorAuth.title"]}
      isRequestCodeFromClipboard={!twoFaSettingsState.currentTwoFaProvider}
      onBack={() =>
        isByTelegram ? way.backTo("ListSecuritySettings") : way.open("LinkAuthenticator", { providerKind })
      }
    />
  ) : null;
});
