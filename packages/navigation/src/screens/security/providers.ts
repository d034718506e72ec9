/*
 * Pairs each kind of provider with what represents it on the screen.
 */
import { TwoFaProviderKind } from "api";
import type { TextKey } from "core";
import { AuthLockSvg, type Icon, KeysSvg, TgSvg } from "ui/icons";

interface Provider {
  kind: TwoFaProviderKind;
  /**
   * A key, not the text itself, so it has to be translated before it's shown.
   */
  title: TextKey;
  Icon: Icon;
  /**
   * The tests find the button by this ID, so renaming it breaks them.
   */
  testID: string;
}

/** The providers of one-time codes, in the order in which they are shown. */
export const PROVIDERS: readonly Provider[] = [
  {
    kind: TwoFaProviderKind.Common,
    title: "secureSettingsScreen.twoFactorAuth.auth",
    Icon: AuthLockSvg,
    testID: "secure_tfa_google_btn",
  },
  {
    kind: TwoFaProviderKind.Telegram,
    title: "secureSettingsScreen.twoFactorAuth.tg",
    Icon: TgSvg,
    testID: "secure_tfa_telegram_btn",
  },
  {
    kind: TwoFaProviderKind.Akm,
    title: "secureSettingsScreen.twoFactorAuth.applePass",
    Icon: KeysSvg,
    testID: "secure_tfa_apple_btn",
  },
];
