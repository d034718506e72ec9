import { TwoFaProviderKind } from "api";
import { variance } from "common/views";
import { getTelegramBotLink, useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { Spinner, useNavigationGetIsFocused } from "ui";
import { ChatBalloonSvg, CodeSvg, LinkSvg } from "ui/icons";
import { TelegramWidget } from "../../../parts";
import { useIsOpenedByLink, useWay } from "../../../way";
import { LinkAuthenticatorBaseScreen } from "./LinkAuthenticatorBaseScreen";
import type { StepEntry } from "./LinkAuthenticatorStep";
import { LinkTelegramState } from "./LinkTelegramState";

interface Props {
  getSecret?: () => string | undefined;
}

/** Leads to codes by Telegram. What is done already has no step. */
export const LinkAuthenticatorTelegramScreen = observer(function LinkAuthenticatorTelegramScreen({
  getSecret = () => undefined,
}: Props) {
  const root = useRoot();
  const strings = useStrings();
  const way = useWay();
  const getIsFocused = useNavigationGetIsFocused();
  const isOpenedByLink = useIsOpenedByLink();
  const [isWidgetVisible, setIsWidgetVisible] = useState(false);
  const onCodeSent = () =>
    way.replace("PromptOtpToEnableTwoFa", {
      providerKind: TwoFaProviderKind.Telegram,
      secret: getSecret(),
    });
  const latest = useRef(onCodeSent);
  latest.current = onCodeSent;
  const [state] = useState(
    () =>
      new LinkTelegramState(
        root,
        { getIsFocused, getSecret, onCodeSent: () => latest.current() },
        isOpenedByLink,
      ),
  );
  useEffect(() => state.subscribe(), [state]);

  if (state.isLoading) {
    return (
      <Middle>
        <Spinner />
      </Middle>
    );
  }
  const linkStep: StepEntry = {
    title: strings["2FA.enableTelegram.step1.title"],
    description: strings["2FA.enableTelegram.step1.desc"],
    Icon: LinkSvg,
    actionList: [
      {
        testID: "link_accounts",
        title: strings["2FA.enableTelegram.step1.button"],
        onPress() {
          state.wake();
          setIsWidgetVisible(true);
        },
      },
    ],
  };
  return (
    <>
      <TelegramWidget visible={isWidgetVisible} onRequestClose={() => setIsWidgetVisible(false)} />
      <LinkAuthenticatorBaseScreen
        stepsList={[
          ...(state.isLinked ? [] : [linkStep]),
          {
            title: strings["2FA.enableTelegram.step2.title"],
            description: strings["2FA.enableTelegram.step2.desc"],
            Icon: ChatBalloonSvg,
            actionList: [
              {
                testID: "tovrin_wallet_bot",
                title: strings["2FA.enableTelegram.step2.button"],
                onPress() {
                  state.wake();
                  void root.location.open(getTelegramBotLink(root.configuration.values));
                },
              },
            ],
          },
          {
            title: strings["2FA.enableTelegram.step3.title"],
            description: strings["2FA.enableTelegram.step3.desc"],
            Icon: CodeSvg,
            actionList: [
              {
                testID: "secure_tfa_enter_code_btn",
                title: strings["2FA.enableAuth.step3.button"],
                isLoading: state.isCodeRequested,
                disabled: !state.hasKey,
                onPress: () => void state.enterCode(),
              },
            ],
          },
        ]}
      />
    </>
  );
});

const Middle = variance(View)(() => ({
  root: { flex: 1, minHeight: 320, alignItems: "center", justifyContent: "center" },
}));
