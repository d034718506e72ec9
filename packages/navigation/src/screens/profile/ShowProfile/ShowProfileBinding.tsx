/*
 * Shows the profile as groups of rows, most of which open a prompt or another screen when pressed.
 * The values come from the account, while the currency store adds the name of the base
 * cryptocurrency to its code. The screen asks that store to refresh its lists, and as an observer
 * it redraws when the data it has read changes. Rows without a press handler are plain
 * information: the e-mail address, and Telegram once it is linked.
 */
import { useRoot, useStrings } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import {
  CurrencyCircleLogo,
  FiatCircleLogo,
  ProfileSettingsItem,
  SettingsGroup,
  SettingsPage,
  useAbbreviateText,
} from "ui";
import { IdSvg, MailSVG, ProfileSvg, TgSvg, TrashSvg } from "ui/icons";
import { useAppNavigation } from "../../../appNavigation";
import { useLoadWhenReady } from "../../../loading";
import { IdentityVerificationItem } from "./IdentityVerificationItem";
import { useCopyUserId } from "./useCopyUserId";

/** The user's profile on the phone. */
export const ShowProfileBinding = observer(function ShowProfileBinding() {
  const { accountStore, currencyStore } = useRoot();
  const strings = useStrings();
  const appNavigation = useAppNavigation();
  const copyUserId = useCopyUserId();
  const { getAbbreviateText } = useAbbreviateText();
  // Both refreshes start side by side and neither is awaited. The callback keeps its identity
  // while the store is the same, so a redraw doesn't hand the hook a new function to load with.
  useLoadWhenReady(
    useCallback(() => {
      void currencyStore.refreshCryptoCurrencies();
      void currencyStore.refreshFiatCurrencies();
    }, [currencyStore]),
  );
  // Missing until the account is known. The rows then get undefined as their title, apart from
  // Telegram, which shows a hyphen.
  const { account } = accountStore;
  // Can be undefined, for example while the list isn't loaded. The row then falls back to the code
  // stored in the account: "Bitcoin (BTC)" if the currency is found, otherwise just "BTC".
  const crypto = currencyStore.getCryptoCurrency(account?.base_crypto);
  // The row takes its icon as a component, not as an element. A function created anew on each
  // render would be a new component type to React, which would unmount the logo and mount it
  // again. Memoizing it limits that to a change of the code.
  const CryptoLogo = useCallback(
    () => <CurrencyCircleLogo code={crypto?.code ?? ""} size={22} />,
    [crypto?.code],
  );
  // Memoized for the same reason as the logo above. It needs no lookup in the currency store,
  // because the code from the account is enough for it.
  const FiatLogo = useCallback(
    () => <FiatCircleLogo code={account?.base_fiat ?? ""} size={22} active={false} />,
    [account?.base_fiat],
  );
  return (
    <SettingsPage>
      <SettingsGroup title={strings["profileSettingsScreen.detailsTitle"]}>
        <ProfileSettingsItem
          Icon={ProfileSvg}
          label={strings["profileSettingsScreen.nicknameLabel"]}
          title={account && getAbbreviateText(account.name)}
          onPress={() => appNavigation.open("PromptNickname")}
        />
        <ProfileSettingsItem
          Icon={IdSvg}
          label={strings["profileSettingsScreen.userIdLabel"]}
          title={account?.user_id}
          onPress={copyUserId}
        />
        <ProfileSettingsItem
          testID="settings_telegram_btn"
          Icon={TgSvg}
          label="Telegram"
          title={account?.telegram_username || "-"}
          onPress={account?.telegram_username ? undefined : () => appNavigation.open("PromptLinkToTelegram")}
        />
        <ProfileSettingsItem
          Icon={MailSVG}
          label={strings["profileSettingsScreen.emailLabel"]}
          title={account?.email}
          last
        />
      </SettingsGroup>
      <SettingsGroup title={strings["profileSettingsScreen.verificationTitle"]}>
        <IdentityVerificationItem onPress={() => appNavigation.open("ListPersonalData")} />
      </SettingsGroup>
      <SettingsGroup title={strings["profileSettingsScreen.baseCurrencyTitle"]}>
        <ProfileSettingsItem
          testID="profile_default_crypto_btn"
          Icon={CryptoLogo}
          label={strings["profileSettingsScreen.crypt"]}
          title={crypto ? `${crypto.name} (${crypto.code})` : account?.base_crypto}
          onPress={() => appNavigation.open("PromptBaseCryptoSetting")}
        />
        <ProfileSettingsItem
          testID="profile_default_fiat_btn"
          Icon={FiatLogo}
          label={strings["profileSettingsScreen.fiat"]}
          title={account?.base_fiat}
          onPress={() => appNavigation.open("PromptBaseFiatSetting")}
          last
        />
      </SettingsGroup>
      <SettingsGroup title={strings["profileSettingsScreen.Account"]}>
        <ProfileSettingsItem
          testID="remove-account-btn"
          Icon={TrashSvg}
          title={strings["profileSettingsScreen.deleteAccount"]}
          tone="error"
          onPress={() => appNavigation.open("PromptAccountDeletion")}
          last
        />
      </SettingsGroup>
    </SettingsPage>
  );
});
