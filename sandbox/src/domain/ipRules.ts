import { isIP } from "node:net";
import type { AccountState } from "../state";

/** Returns the same text for all spellings of an IP address, or `undefined` if the text isn't an IP address. */
export function normalizeIp(text: string): string | undefined {
  switch (isIP(text)) {
    case 4:
      return text;
    case 6:
      return URL.canParse(`http://[${text}]/`)
        ? new URL(`http://[${text}]/`).hostname.slice(1, -1)
        : undefined;
    default:
      return undefined;
  }
}

/**
 * Returns the reason why the account's IP lists reject an address, or `undefined` if they accept it. The blocked list
 * is ignored if the allowed list has any entries.
 */
export function getIpBlockReason(
  account: AccountState,
  visitorIp: string,
): "not_allowed" | "blocked" | undefined {
  const ip = normalizeIp(visitorIp);
  const allowed = account.ips.filter(({ type }) => type === "white");
  if (allowed.length > 0) {
    return allowed.some((entry) => entry.ip === ip) ? undefined : "not_allowed";
  }
  return account.ips.some((entry) => entry.ip === ip) ? "blocked" : undefined;
}
