import type { TwoFaProviderKind } from "./twoFactor";
import type { Id, IsoTime } from "./values";

export interface Account {
  /** `account_id` of the statement download. */
  id: Id;
  /** Shown after "@". The user may change it. */
  user_id: string;
  /** The nickname, or "". */
  name: string;
  /** "" when none is linked. */
  email: string;
  base_fiat: string;
  base_crypto: string;
  /** Two-factor authentication is on. */
  tfa: boolean;
  /** `null`: no Telegram account is linked. */
  telegram_uid: string | null;
  telegram_username: string | null;
  referrals_count: number;
  /** "buynobalance" hides the balance on the Buy tab. */
  tags: string[];
  totp_settings: TotpSettings;
  settings: AccountSettings;
}

export interface TotpSettings {
  /** The order matters: the first key is the current provider, "telegram" after it the additional one. */
  channels: Partial<Record<TwoFaProviderKind, { created_at: IsoTime }>>;
}

export interface AccountSettings {
  /** Identity verification is asked for. */
  verification_required: boolean;
  is_verified: boolean;
  /** No sending, no exchanging. */
  is_suspended: boolean;
  /** Whether the device of this connection has a key for that use. */
  biometry: { sign_in: boolean; "2fa": boolean };
}
