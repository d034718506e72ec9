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

/** Of this device, after the call. */
export interface BiometricFlags {
  has_sign_in_biometrics: boolean;
  has_2fa_biometrics: boolean;
}

export interface TwoFaSettings {
  /** In the order of the account. */
  channels: TwoFaProviderKind[];
  /** What the user may link. */
  available_channels: TwoFaProviderKind[];
  /** What the user may switch, in the order in which it is shown. */
  actions: { type: TotpActionType; enabled: boolean }[];
  /** What needs a proof right now. */
  required_actions: TotpActionType[];
}

export type TwoFaProof =
  /** Six digits, and the time of the call by the clock of the device. */
  | { code_2fa: string; utc_2fa: IsoTime }
  | { biometry_signature: string; payload: Base64; server_signature: Base64 };

/** Without a proof where none is required. */
export type Protected<P> = P | (P & TwoFaProof);
