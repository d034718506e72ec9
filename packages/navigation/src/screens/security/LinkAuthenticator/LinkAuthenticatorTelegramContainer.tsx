import { TwoFaProviderKind } from "api";
import { variance } from "common/views";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { Spinner, useNavigationGetIsFocused } from "ui";
import { useAppNavigation } from "../../../appNavigation";
import { LinkAuthenticatorBaseScreen } from "./LinkAuthenticatorBaseScreen";
import { LinkAuthenticatorTelegramScreen } from "./LinkAuthenticatorTelegramScreen";
import { LinkTelegramState } from "./LinkTelegramState";
import { showTelegramSetupMessage } from "./showTelegramSetupMessage";
import { useSetupKey } from "./useSetupKey";

/** Sets up Telegram as the user's first provider of one-time codes, or as a second one. */
export const LinkAuthenticatorTelegramContainer = observer(function LinkAuthenticatorTelegramContainer() {
  return useRoot().accountStore.account?.tfa ? <TelegramAsSecondProvider /> : <TelegramAsFirstProvider />;
});

/**
 * Lists the steps that add Telegram as a second provider. The user confirms this with a code from their first provider.
 * The Telegram bot only sends codes afterwards.
 */
const TelegramAsSecondProvider = observer(function TelegramAsSecondProvider() {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const enterCode = () =>
    root.accountStore.account?.telegram_uid
      ? appNavigation.replace("PromptOtpToEnableTwoFa", { providerKind: TwoFaProviderKind.Telegram })
      : showTelegramSetupMessage(root, "link");
  return <LinkAuthenticatorTelegramScreen codeButton={{ onPress: enterCode }} />;
});

/** Links Telegram as the first provider. The app's Telegram bot sends the first code. */
const TelegramAsFirstProvider = observer(function TelegramAsFirstProvider() {
  const root = useRoot();
  const appNavigation = useAppNavigation();
  const getIsFocused = useNavigationGetIsFocused();
  const { getSecret, getError } = useSetupKey();
  const [state] = useState(
    () =>
      new LinkTelegramState(root, {
        getIsFocused,
        getSecret,
        onCodeSent: () =>
          appNavigation.replace("PromptOtpToEnableTwoFa", {
            providerKind: TwoFaProviderKind.Telegram,
            secret: getSecret(),
          }),
      }),
  );
  useEffect(() => state.subscribe(), [state]);

  const hasKey = getSecret() !== undefined;
  if (!hasKey && getError()) {
    return <LinkAuthenticatorBaseScreen stepsList={[]} error={getError()} />;
  }
  return state.isLoading ? (
    <Middle>
      <Spinner />
    </Middle>
  ) : (
    <LinkAuthenticatorTelegramScreen
      codeButton={{
        isLoading: state.isCodeRequested,
        disabled: !hasKey,
        onPress: () => void state.enterCode(),
      }}
    />
  );
});

const Middle = variance(View)(() => ({
  root: { flex: 1, minHeight: 320, alignItems: "center", justifyContent: "center" },
}));
