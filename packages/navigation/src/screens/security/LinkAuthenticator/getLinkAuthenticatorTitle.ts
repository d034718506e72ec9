import { TwoFaProviderKind } from "api";
import type { TextKey, TextTable } from "core";

const TITLES: Record<TwoFaProviderKind, TextKey> = {
  [TwoFaProviderKind.Common]: "screenTitle.2FA.enableAuth",
  [TwoFaProviderKind.Telegram]: "screenTitle.2FA.enableTelegram",
  [TwoFaProviderKind.Akm]: "screenTitle.2FA.enableApplePasswords",
};

/** Returns the title of the page that links a provider. */
export function getLinkAuthenticatorTitle(
  strings: TextTable,
  { providerKind = TwoFaProviderKind.Common }: { providerKind?: TwoFaProviderKind } = {},
): string {
  return strings[TITLES[providerKind]];
}

/**
 * Returns the title of the page that asks for a code to enable a provider. `secret` is missing if Telegram is added as
 * a second provider.
 */
export function getEnableTwoFaTitle(
  strings: TextTable,
  { providerKind, secret }: { providerKind?: TwoFaProviderKind; secret?: string } = {},
): string {
  return secret
    ? strings["secureTwoFactorAuthScreen.enableButton"]
    : getLinkAuthenticatorTitle(strings, { providerKind });
}
