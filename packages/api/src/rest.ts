import type { SessionContext } from "./sessions";
import type { Id, IsoTime, Language } from "./values";

export type SignInBase = SessionContext & { device_id: string };
export type PreSignInBody = SignInBase & {
  provider: "google" | "apple" | "telegram";
  /** The ID token of Google or Apple, or the init data of a Telegram mini app. */
  token: string;
  /** Only sent if the provider is "telegram". */
  telegram_bot_name?: string;
  lang: Language;
};

export interface PreSignInAnswer {
  multi_factor_token: string;
  has_pin: boolean;
  /** Only `true` in the answer to the request that created the account. */
  is_new?: boolean;
  /** Whether two-factor authentication is on and Telegram is one of its channels. */
  has_remote_2fa_channels: boolean;
  /** This flag and the next one refer to the device whose `device_id` is in the request. */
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

/** The server's answer if the user still has to confirm the sign-in with a second factor. */
export interface MultiFactorAnswer {
  multi_factor_token: string;
}

/**
 * The server's answer once the user is signed in. Its `multi_factor_token` must be missing or empty, because that's how
 * the app distinguishes it from a `MultiFactorAnswer`.
 */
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
