import { useIsFocused } from "@react-navigation/native";
import { TwoFaProviderKind } from "api";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { useSecuritySteps } from "../steps";
import { LinkAuthenticatorAppleKmScreen } from "./LinkAuthenticatorAppleKmScreen";
import { LinkAuthenticatorCommonProviderScreen } from "./LinkAuthenticatorCommonProviderScreen";
import { LinkAuthenticatorTelegramContainer } from "./LinkAuthenticatorTelegramContainer";

const SCREENS = {
  [TwoFaProviderKind.Common]: LinkAuthenticatorCommonProviderScreen,
  [TwoFaProviderKind.Telegram]: LinkAuthenticatorTelegramContainer,
  [TwoFaProviderKind.Akm]: LinkAuthenticatorAppleKmScreen,
};

/** The way to the first code of a provider. */
export const LinkAuthenticator = observer(function LinkAuthenticator({
  providerKind,
}: {
  providerKind?: TwoFaProviderKind;
}) {
  const { accountStore } = useRoot();
  const steps = useSecuritySteps();
  const isFocused = useIsFocused();
  const Screen = providerKind && SCREENS[providerKind];
  // The server would take no code of a new key then. Telegram comes beside what there is.
  const isOn = accountStore.account?.tfa && providerKind !== TwoFaProviderKind.Telegram;
  const isIdle = isFocused && (!Screen || isOn);
  useEffect(() => {
    if (isIdle) {
      steps.leave("focusedTwoFa");
    }
  }, [isIdle, steps]);
  return Screen ? <Screen /> : null;
});
