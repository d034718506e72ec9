import type { Base64, IsoTime } from "./values";

export const TwoFaProviderKind = {
  /** An authenticator app. */
  Common: "common",
  Telegram: "telegram",
  /** Apple's password manager. */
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

/** The answer to a call that adds or deletes biometric keys. It says which keys the device has now. */
export interface BiometricFlags {
  has_sign_in_biometrics: boolean;
  has_2fa_biometrics: boolean;
}

export interface TwoFaSettings {
  /** The linked providers, in the same order as in the account's `totp_settings`. */
  channels: TwoFaProviderKind[];
  /** The providers that the user can link. */
  available_channels: TwoFaProviderKind[];
  /**
   * The actions that the settings screen lists, in this order. The user can turn all of them on and off, except for
   * "confirm_withdrawal".
   */
  actions: { type: TotpActionType; enabled: boolean }[];
  /** The actions that the user currently has to confirm with a second factor. */
  required_actions: TotpActionType[];
}

export type TwoFaProof =
  /** A one-time code of six digits, and the time of the call according to the device's clock. */
  | { code_2fa: string; utc_2fa: IsoTime }
  | { biometry_signature: string; payload: Base64; server_signature: Base64 };

/** The parameters of a call that may need a second factor. The app leaves the `TwoFaProof` out if none is required. */
export type Protected<P> = P | (P & TwoFaProof);
