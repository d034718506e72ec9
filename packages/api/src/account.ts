import type { TwoFaProviderKind } from "./twoFactor";
import type { Id, IsoTime } from "./values";

export interface Account {
  id: Id; // `account_id` of the statement download
  user_id: string; // public id, shown after "@"; editable
  name: string; // nickname, may be ""; editable
  email: string; // "" when none is linked
  base_fiat: string; // fiat code; always set
  base_crypto: string; // crypto code; always set
  tfa: boolean; // two-factor authentication is on
  telegram_uid: string | null; // null = no Telegram account linked
  telegram_username: string | null;
  referrals_count: number;
  tags: string[]; // "buynobalance" hides the balance on the Buy tab
  totp_settings: TotpSettings;
  settings: AccountSettings;
}
export interface TotpSettings {
  // Order matters: the first key is the current provider, "telegram" after it is the additional one. {} while `tfa` is off.
  channels: Partial<Record<TwoFaProviderKind, { created_at: IsoTime }>>;
}
export interface AccountSettings {
  verification_required: boolean; // identity verification is asked for
  is_verified: boolean;
  is_suspended: boolean; // no sending, no exchanging
  biometry: { sign_in: boolean; "2fa": boolean }; // a key of THIS socket's device is registered for that use
}
