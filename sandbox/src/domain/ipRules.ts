import type { AccountState } from "../state";

/** Why the IP lists of the account keep an address out. An entry in the allowed list puts the blocked one out of force. */
export function ipRefusal(account: AccountState, ip: string): "not_allowed" | "blocked" | undefined {
  const allowed = account.ips.filter(({ type }) => type === "white");
  if (allowed.length > 0) {
    return allowed.some((entry) => entry.ip === ip) ? undefined : "not_allowed";
  }
  return account.ips.some((entry) => entry.ip === ip) ? "blocked" : undefined;
}
