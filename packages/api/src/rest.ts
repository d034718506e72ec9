import type { SessionContext } from "./sessions";
import type { Id, IsoTime, Language } from "./values";

export type SignInBase = SessionContext & { device_id: string };
export type PreSignInBody = SignInBase & {
  provider: "google" | "apple" | "telegram";
  /** The ID token of Google or Apple, or what a Telegram mini app starts with. */
  token: string;
  /** Of "telegram" alone. */
  telegram_bot_name?: string;
  lang: Language;
};

export interface PreSignInAnswer {
  multi_factor_token: string;
  has_pin: boolean;
  /** This very answer has created the account. */
  is_new?: boolean;
  /** Two-factor authentication is on, and codes come by Telegram. */
  has_remote_2fa_channels: boolean;
  /** For the device of `device_id`. */
  has_2fa_biometrics: boolean;
  has_sign_in_biometrics: boolean;
}

export type SetPinBody = SignInBase & { multi_factor_token: string; pin: string };
export type SignInBody = SignInBase & { multi_factor_token: string } & (
    | { pin: string }
    | { biometry_signature: string }
  );
export type TwoFaBody = SignInBase & { multi_factor_token: string; utc_2fa: IsoTime } & (
    | { code: string }
    | { biometry_signature: string }
  );

/** `token` is the refresh token. */
export type RefreshBody = SignInBase & { token: string } & ({ pin: string } | { biometry_signature: string });
export type SendCodeBody = SignInBase & { multi_factor_token: string };

/** A second factor is still needed. */
export interface MultiFactorAnswer {
  multi_factor_token: string;
}

/** Never holds `multi_factor_token`: that member alone tells the two answers apart. */
export interface DirectAnswer {
  access_token: string;
  refresh_token: string;
}

export interface NewsItem {
  id: Id;
  published_at: IsoTime;
  title: string;
  is_visible: boolean;
  description: string;
  name: string;
}
