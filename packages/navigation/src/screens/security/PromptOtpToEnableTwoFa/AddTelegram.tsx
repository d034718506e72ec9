import { TwoFaProviderKind } from "api";
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback, useRef, useState } from "react";
import { useAppNavigation } from "../../../appNavigation";
import { useRetryUntilLoaded } from "../../../loading";
import { TwoFaCardSetCode, useTwoFaConfirmedChange } from "../../../parts";
import { showTelegramSetupMessage } from "../LinkAuthenticator";
import { TelegramSetup } from "./TelegramSetup";
import { useFinishTwoFaSetup } from "./useFinishTwoFaSetup";

const { Telegram } = TwoFaProviderKind;

/** Adds Telegram as a second source of codes, after the user has entered a code of their current provider. */
export const AddTelegram = observer(function AddTelegram() {
  const root = useRoot();
  const { accountStore, twoFaSettingsState } = root;
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const finish = useFinishTwoFaSetup();
  const [channel] = useState(() => new TelegramSetup(root));
  const onDone = (isWorking: boolean) => {
    if (isWorking) {
      finish();
    } else {
      showTelegramSetupMessage(root, "bot");
      appNavigation.replace("LinkAuthenticator", { providerKind: Telegram });
    }
  };
  const confirmation = useTwoFaConfirmedChange({
    method: "accounts.totp.set",
    isCodeOnly: true,
    send: ({ code_2fa, utc_2fa }) => channel.add(code_2fa, utc_2fa),
    onDone,
    onLeftUnanswered: () => void channel.resumeLater(),
    telegramCode: null,
    isOver: accountStore.account?.tfa === false || twoFaSettingsState.channels.includes(Telegram),
    onOver(isUnanswered) {
      // After a lost answer, keep the screen open until `channel.resume` has found out what happened.
      if (!isUnanswered) {
        appNavigation.backTo("ListSecuritySettings");
      }
    },
  });

  // If an answer was lost, ask the server how far the change got.
  const { isUnanswered } = confirmation;
  const latest = useRef(onDone);
  latest.current = onDone;
  useRetryUntilLoaded(
    useCallback(async () => {
      const outcome = isUnanswered ? await channel.resume() : undefined;
      if (outcome?.success) {
        latest.current(outcome.right);
      }
      return outcome?.success !== false;
    }, [isUnanswered, channel]),
  );

  return (
    <TwoFaCardSetCode
      {...confirmation}
      headerText={strings["screenTitle.2FA.enableTelegram"]}
      titleText={strings["promptOtpToChange2FASettings.title"]}
      onBack={() => appNavigation.backTo("ListSecuritySettings")}
    />
  );
});
