/*
 * Builds the provider menu and decides where a press on a provider leads. The component refreshes
 * the two-factor settings and draws the rows that useTwoFaProviders derives from the account, the
 * settings state and the window size. A press goes through choose, which branches on whether
 * two-factor authentication is on and whether the provider is in use; while it is off, begin
 * consults the stored list of introductions already opened.
 */
import { TwoFaProviderKind } from "api";
import { getOSKind, OSKind, useRoot } from "core";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { GearSvg } from "ui/icons";
import { useAppNavigation } from "../../appNavigation";
import { useLoadWhenReady } from "../../loading";
import { type SettingsRow, SettingsRows } from "../../parts";
import { PROVIDERS } from "./providers";

const APPLE_SYSTEMS = [OSKind.IOs, OSKind.MacOS];
/**
 * Key of the stored array of provider kinds whose introduction has been opened.
 */
const INTRODUCTIONS_KEY = "visitedTwoFaIntroductions";

/**
 * Lists the providers of one-time codes. While two-factor authentication is on, a row at the top opens the two-factor
 * settings.
 */
export const TwoFaProviderList = observer(function TwoFaProviderList({ framed }: { framed?: boolean }) {
  const { accountStore, twoFaSettingsState } = useRoot();
  const appNavigation = useAppNavigation();
  const providers = useTwoFaProviders();
  // useCallback keeps the function the same between renders as long as the settings state is the
  // same object.
  useLoadWhenReady(useCallback(() => void twoFaSettingsState.refresh(), [twoFaSettingsState]));
  return (
    <>
      {accountStore.account?.tfa && twoFaSettingsState.currentTwoFaProvider && (
        <SettingsRows
          framed={framed}
          rows={[
            {
              title: "2FA.security.settings2FA",
              Icon: GearSvg,
              testID: "settings-2fa-btn",
              onPress: () => appNavigation.open("ShowTwoFaSettings"),
            },
          ]}
        />
      )}
      <SettingsRows framed={framed} rows={providers} />
    </>
  );
});

/**
 * Returns the menu rows of the providers. While two-factor authentication is off, the first press on each row opens an
 * introduction. Only use this in observer components.
 */
function useTwoFaProviders(): SettingsRow[] {
  const { accountStore, jsonKeyValueStore, layoutHelperState, twoFaSettingsState } = useRoot();
  const appNavigation = useAppNavigation();
  const { account } = accountStore;
  const { currentTwoFaProvider, additionalTwoFaProvider } = twoFaSettingsState;
  const isOn = account?.tfa ?? false;
  // While two-factor authentication is off, no provider counts as used, even if the settings state
  // still names one.
  const isUsed = (kind: TwoFaProviderKind) =>
    isOn && (kind === currentTwoFaProvider || kind === additionalTwoFaProvider);

  const begin = async (providerKind: TwoFaProviderKind) => {
    const stored = await jsonKeyValueStore.get(INTRODUCTIONS_KEY);
    // If the list can't be read, the press leads nowhere. Going on would risk overwriting the
    // stored list with one that holds only this provider.
    if (!stored.success) {
      return;
    }
    // Anything but an array counts as an empty list, so the introduction is shown and a proper
    // array is written afterwards.
    const visited: unknown[] = Array.isArray(stored.right) ? stored.right : [];
    if (visited.includes(providerKind)) {
      appNavigation.open("LinkAuthenticator", { providerKind });
    } else {
      appNavigation.open("TwoFaIntroduction", { providerKind });
      // Written after the introduction opens, so the next press on the same row goes straight to
      // linking. With one kind stored, a press on a second kind stores both.
      await jsonKeyValueStore.set(INTRODUCTIONS_KEY, [...visited, providerKind]);
    }
  };
  const choose = (providerKind: TwoFaProviderKind) => {
    // Without an account it is unknown whether two-factor authentication is on, so a press does
    // nothing.
    if (!account) {
      return;
    }
    if (!isOn) {
      void begin(providerKind);
    } else if (isUsed(providerKind)) {
      appNavigation.open("PromptTwoFaChannelInfo", { providerKind });
    } else if (providerKind === TwoFaProviderKind.Telegram) {
      // Telegram is added to the current provider instead of replacing it.
      appNavigation.open("LinkAuthenticator", { providerKind });
    } else {
      appNavigation.open("ChangeAuthenticator", { provider: providerKind });
    }
  };
  // Large windows go by the list in the settings state. Elsewhere every provider is offered except
  // Akm, which needs iOS or macOS.
  const isOffered = (kind: TwoFaProviderKind) =>
    layoutHelperState.isLarge
      ? twoFaSettingsState.getAvailableProviders().includes(kind)
      : kind !== TwoFaProviderKind.Akm || APPLE_SYSTEMS.includes(getOSKind());
  // The current provider keeps its row even where it is not offered, for example Akm on a phone
  // that is not from Apple, so that the user can still open it.
  return PROVIDERS.filter(({ kind }) => isOffered(kind) || kind === currentTwoFaProvider).map(
    ({ kind, ...row }) => ({
      ...row,
      selected: isUsed(kind),
      onPress: () => choose(kind),
    }),
  );
}
