import { isIPv4 } from "node:net";

const LOOPBACK_HOSTS = new Set(["localhost", "127.0.0.1", "[::1]"]);

export function isLoopbackUrl(address: string): boolean {
  if (!URL.canParse(address)) {
    return false;
  }
  const { protocol, hostname } = new URL(address);
  return (protocol === "http:" || protocol === "https:") && LOOPBACK_HOSTS.has(hostname);
}

const APP_SCHEME = "com.tovrinwallet:";

/**
 * Whether a page comes from this computer. Also accepts this server's own pages if an emulator has opened them under
 * another IP address.
 */
export function isLocalOrigin(origin: string, requestUrl: string): boolean {
  const own = new URL(requestUrl);
  // Only trust our own origin if it is an IP address, because anyone can make a domain name point to this server.
  const isIp = isIPv4(own.hostname) || own.hostname.startsWith("[");
  return isLoopbackUrl(origin) || (origin === own.origin && isIp);
}

/** Whether the simulated pages of other services may redirect to this URL and pass it a secret, such as an ID token. */
export function isTrustedRedirect(address: string, requestUrl: string): boolean {
  return (
    address.startsWith(APP_SCHEME) ||
    (URL.canParse(address) && isLocalOrigin(new URL(address).origin, requestUrl))
  );
}
