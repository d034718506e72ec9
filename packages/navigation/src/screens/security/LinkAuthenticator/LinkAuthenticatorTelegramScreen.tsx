import { getTelegramBotLink, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import type { ButtonProps } from "ui";
import { ChatBalloonSvg, CodeSvg, LinkSvg } from "ui/icons";
import { TelegramWidget } from "../../../parts";
import { LinkAuthenticatorBaseScreen } from "./LinkAuthenticatorBaseScreen";
import type { StepEntry } from "./LinkAuthenticatorStep";

interface Props {
  /** The button of the last step. */
  codeButton: Pick<ButtonProps, "isLoading" | "disabled" | "onPress">;
}

/** Lists the steps that set up one-time codes by Telegram. */
export const LinkAuthenticatorTelegramScreen = observer(function LinkAuthenticatorTelegramScreen({
  codeButton,
}: Props) {
  const { accountStore, configuration, location } = useRoot();
  const strings = useStrings();
  const [isWidgetVisible, setIsWidgetVisible] = useState(false);
  const { account } = accountStore;
  const isLinked = Boolean(account?.telegram_uid);
  // If two-factor authentication is already on, Telegram becomes the second provider, and the last step asks for a code
  // from the first provider. In this case, show `linkStep` even if a Telegram account is already linked, because that
  // account may belong to a stranger.
  const isSecondProvider = account?.tfa === true;
  const linkStep: StepEntry = {
    title: strings[isLinked ? "linkToTelegram.messages.success" : "2FA.enableTelegram.step1.title"],
    description: isLinked ? (account?.telegram_username ?? "") : strings["2FA.enableTelegram.step1.desc"],
    Icon: LinkSvg,
    actionList: [
      {
        testID: "link_accounts",
        title: strings["2FA.enableTelegram.step1.button"],
        onPress: () => setIsWidgetVisible(true),
      },
    ],
  };
  return (
    <>
      <TelegramWidget visible={isWidgetVisible} onRequestClose={() => setIsWidgetVisible(false)} />
      <LinkAuthenticatorBaseScreen
        stepsList={[
          ...(isLinked && !isSecondProvider ? [] : [linkStep]),
          {
            title: strings["2FA.enableTelegram.step2.title"],
            description:
              strings[isSecondProvider ? "error.unableSendTelegram.desc" : "2FA.enableTelegram.step2.desc"],
            Icon: ChatBalloonSvg,
            actionList: [
              {
                testID: "tovrin_wallet_bot",
                title: strings["2FA.enableTelegram.step2.button"],
                onPress: () => void location.open(getTelegramBotLink(configuration.values)),
              },
            ],
          },
          {
            title: strings["2FA.enableTelegram.step3.title"],
            description:
              strings[isSecondProvider ? "2FA.enableAuth.step3.desc" : "2FA.enableTelegram.step3.desc"],
            Icon: CodeSvg,
            actionList: [
              {
                testID: "secure_tfa_enter_code_btn",
                title: strings["2FA.enableAuth.step3.button"],
                ...codeButton,
              },
            ],
          },
        ]}
      />
    </>
  );
});
