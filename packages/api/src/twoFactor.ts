import type { Base64, IsoTime } from "./values";

export const TwoFaProviderKind = {
  /** An authenticator app. */
  Common: "common",
  Telegram: "telegram",
  /** The password manager of the device's maker. */
  Akm: "akm",
} as const;
export type TwoFaProviderKind = (typeof TwoFaProviderKind)[keyof typeof TwoFaProviderKind];
export type TotpActionType =
  | "confirm_withdrawal"
  | "exchange"
  | "login"
  | "set_limit"
  | "manage_ips"
  | "change_totp_settings"
  | "delete_totp_key"
  | "delete_account";
export interface BiometricFlags {
  has_sign_in_biometrics: boolean;
  has_2fa_biometrics: boolean;
} // state after the call, for this device
export interface TwoFaSettings {
  channels: TwoFaProviderKind[]; // as in the account record, same order
  available_channels: TwoFaProviderKind[]; // kinds that the user may link: all three
  actions: { type: TotpActionType; enabled: boolean }[]; // switchable ones, in the order to show
  required_actions: TotpActionType[]; // every type that needs a proof right now
}

export type TwoFaProof =
  | { code_2fa: string; utc_2fa: IsoTime } // six digits; client time of the call
  | { biometry_signature: string; payload: Base64; server_signature: Base64 };
export type Protected<P> = P | (P & TwoFaProof); // the bare form when no proof is required
