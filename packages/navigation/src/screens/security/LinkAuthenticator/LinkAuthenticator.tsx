import { TwoFaProviderKind } from "api";
import { useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useAppNavigation, useLeaveScreenWhen } from "../../../appNavigation";
import { LinkAuthenticatorAppleKmScreen } from "./LinkAuthenticatorAppleKmScreen";
import { LinkAuthenticatorCommonProviderScreen } from "./LinkAuthenticatorCommonProviderScreen";
import { LinkAuthenticatorTelegramContainer } from "./LinkAuthenticatorTelegramContainer";

const SCREENS = {
  [TwoFaProviderKind.Common]: LinkAuthenticatorCommonProviderScreen,
  [TwoFaProviderKind.Telegram]: LinkAuthenticatorTelegramContainer,
  [TwoFaProviderKind.Akm]: LinkAuthenticatorAppleKmScreen,
};

/** Shows the steps that set up a provider of one-time codes. After these steps, `EnableTwoFa` asks for a code. */
export const LinkAuthenticator = observer(function LinkAuthenticator({
  providerKind,
}: {
  providerKind?: TwoFaProviderKind;
}) {
  const { accountStore, twoFaSettingsState } = useRoot();
  const appNavigation = useAppNavigation();
  const Screen = providerKind && SCREENS[providerKind];
  // Leave if two-factor authentication is already on, because the server would reject codes from a new setup key. The
  // exception is Telegram, which can still be added as a second provider.
  const isComplete =
    accountStore.account?.tfa === true &&
    (providerKind !== TwoFaProviderKind.Telegram || twoFaSettingsState.channels.includes(providerKind));
  useLeaveScreenWhen(!Screen || isComplete, () => appNavigation.backTo("ListSecuritySettings"));
  return Screen ? <Screen /> : null;
});
