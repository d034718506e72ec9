import { TwoFaProviderKind } from "api";
import type { TextKey, TextTable } from "core";

const TITLES: Record<TwoFaProviderKind, TextKey> = {
  [TwoFaProviderKind.Common]: "screenTitle.2FA.enableAuth",
  [TwoFaProviderKind.Telegram]: "screenTitle.2FA.enableTelegram",
  [TwoFaProviderKind.Akm]: "screenTitle.2FA.enableApplePasswords",
};

/** The title of the page that links a provider. */
export function getLinkAuthenticatorTitle(
  strings: TextTable,
  { providerKind = TwoFaProviderKind.Common }: { providerKind?: TwoFaProviderKind } = {},
): string {
  return strings[TITLES[providerKind]];
}

/** The title of the page for its code. Without a key Telegram comes beside the provider that there is. */
export function getEnableTwoFaTitle(
  strings: TextTable,
  { providerKind, secret }: { providerKind?: TwoFaProviderKind; secret?: string } = {},
): string {
  return secret
    ? strings["secureTwoFactorAuthScreen.enableButton"]
    : getLinkAuthenticatorTitle(strings, { providerKind });
}
