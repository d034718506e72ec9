/*
 * Confirms the addition of Telegram with a code from the provider that the user already has.
 * `send` passes the code to the server, adds the channel and then tests the bot with a real code.
 * Its boolean result travels through `useTwoFaConfirmedChange` to `onDone`, which either finishes
 * the setup or sends the user to the instructions for the bot.
 */
import { TwoFaProviderKind } from "api";
import { compact, success } from "common";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation } from "../../../appNavigation";
import { TwoFaCardSetCode, useTwoFaConfirmedChange } from "../../../parts";
import { showTelegramSetupMessage } from "../LinkAuthenticator";
import { useFinishTwoFaSetup } from "./useFinishTwoFaSetup";

const { Telegram } = TwoFaProviderKind;

/** Adds Telegram as a second source of codes, after the user has entered a code of their current provider. */
export const AddTelegram = observer(function AddTelegram() {
  const root = useRoot();
  const { accountStore, otp, tovrinWalletJsonRpcClient: client, twoFaSettingsState } = root;
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const finish = useFinishTwoFaSetup();
  const confirmation = useTwoFaConfirmedChange({
    method: "accounts.totp.set",
    isCodeOnly: true,
    async send({ code_2fa, utc_2fa }) {
      const confirmed = await client.call("accounts.totp.set", {
        code: code_2fa,
        utc_2fa,
        channel: Telegram,
      });
      if (!confirmed.success) {
        // A rejected code ends here, before the list of channels is touched.
        return confirmed;
      }
      await client.call("accounts.totp.channels.set", {
        add_to_channels: compact([twoFaSettingsState.currentTwoFaProvider, Telegram]),
      });
      // Remove Telegram again if the bot can't send codes, but not if only the connection was lost.
      const sent = await otp.requestOptToTelegram();
      // A failure without `unansweredCall` gives `false`, and the channel is removed. A failure
      // that has it, for example "sent", gives `true`, because the bot may have delivered the
      // code.
      const isWorking = sent.success || sent.left.unansweredCall !== undefined;
      if (!isWorking) {
        await otp.removeTelegramChannel();
      }
      // Refresh after the possible removal, so that `channels`, which `isObsolete` reads, reflects
      // the final outcome.
      await twoFaSettingsState.refresh();
      // The code was accepted even if the bot failed, so this is a success that carries the state
      // of the bot.
      return success(isWorking);
    },
    onDone(isWorking) {
      if (isWorking) {
        finish();
      } else {
        showTelegramSetupMessage(root, "bot");
        appNavigation.replace("LinkAuthenticator", { providerKind: Telegram });
      }
    },
    telegramCode: null,
    isObsolete: accountStore.account?.tfa === false || twoFaSettingsState.channels.includes(Telegram),
    leave: () => appNavigation.backTo("ListSecuritySettings"),
  });
  return (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings["screenTitle.2FA.enableTelegram"]}
      titleText={strings["promptOtpToChange2FASettings.title"]}
      onBack={() => appNavigation.backTo("ListSecuritySettings")}
    />
  );
});
