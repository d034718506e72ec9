import type { TwoFaProviderKind } from "./twoFactor";
import type { OpaqueId } from "./values";

export interface Account {
  /** Sent as `account_id` when the app downloads a statement. */
  id: OpaqueId;
  /** The user ID that the profile shows. It is unique, and the user can change it. */
  user_id: string;
  /** The nickname, or "". */
  name: string;
  /** "" if no e-mail address is linked. */
  email: string;
  base_fiat: string;
  base_crypto: string;
  /** Whether two-factor authentication is on. */
  tfa: boolean;
  /** `null` if no Telegram account is linked. */
  telegram_uid: string | null;
  telegram_username: string | null;
  referrals_count: number;
  /** The tag "buynobalance" hides the balance on the Buy tab. */
  tags: string[];
  totp_settings: TotpSettings;
  settings: AccountSettings;
}

export interface TotpSettings {
  /**
   * The keys are the linked two-factor providers. The first one is the current provider, so the order of the keys
   * matters. "telegram" can follow as an additional provider. The app ignores the values.
   */
  channels?: Partial<Record<TwoFaProviderKind, unknown>>;
}

export interface AccountSettings {
  /** Whether the user has to verify their identity. */
  verification_required: boolean;
  is_verified: boolean;
  /** Whether the user is blocked from sending and exchanging money. */
  is_suspended: boolean;
  /**
   * Whether the connected device has a biometric key for signing in, and whether it has one for two-factor
   * authentication. A flag is missing if the server hasn't reported it.
   */
  biometry: { sign_in?: boolean; "2fa"?: boolean };
}
