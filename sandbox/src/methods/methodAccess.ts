import type { JsonRpcMethod, JsonRpcParams, TotpActionType } from "api";

/** Methods that can be called before the socket has signed in. */
const PUBLIC_METHODS = [
  "accounts.auth",
  "ads.get",
  "blockchain_network.list",
  "config.exchange",
  "events.create",
  "error",
] as const;
export type PublicMethod = (typeof PUBLIC_METHODS)[number];

export function isPublicMethod(method: string): method is PublicMethod {
  return PUBLIC_METHODS.some((open) => open === method);
}

/** Methods that accept a one-time code or a biometric signature in addition to their own parameters. */
export type ProtectedMethod = {
  [M in JsonRpcMethod]: Extract<JsonRpcParams<M>, { biometry_signature: string }> extends never ? never : M;
}[JsonRpcMethod];

const ACTIONS: Record<ProtectedMethod, TotpActionType> = {
  "accounts.delete": "delete_account",
  "accounts.totp.delete": "delete_totp_key",
  "accounts.totp.settings.set": "change_totp_settings",
  "accounts.ip_settings.add": "manage_ips",
  "accounts.ip_settings.update": "manage_ips",
  "accounts.ip_settings.delete": "manage_ips",
  "accounts.ip_settings.clear": "manage_ips",
  "wallets.transactions.exchange": "exchange",
  "wallets.withdrawals.confirm": "confirm_withdrawal",
  "wallets.limits.create": "set_limit",
  "wallets.limits.delete": "set_limit",
  "wallets.limits.delete.cancel": "set_limit",
};
const ACTIONS_BY_METHOD = new Map<string, TotpActionType>(Object.entries(ACTIONS));

/** Returns the action that a method performs, if the action may need a second factor. */
export function getProtectedAction(method: string): TotpActionType | undefined {
  return ACTIONS_BY_METHOD.get(method);
}
