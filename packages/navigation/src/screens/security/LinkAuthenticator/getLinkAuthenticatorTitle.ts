/*
 * Picks the localized title for linking a two-factor provider, going from provider kind to text
 * key to text.
 */
import { TwoFaProviderKind } from "api";
import type { TextKey, TextTable } from "core";

/**
 * `Record` makes the compiler demand a title for each provider kind.
 */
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
