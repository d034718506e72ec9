import { isIP } from "node:net";

const LOOPBACK_HOSTS = new Set(["localhost", "127.0.0.1", "[::1]"]);

export function isLoopbackUrl(address: string): boolean {
  if (!URL.canParse(address)) {
    return false;
  }
  const { protocol, hostname } = new URL(address);
  return (protocol === "http:" || protocol === "https:") && LOOPBACK_HOSTS.has(hostname);
}

const APP_SCHEME = "com.tovrinwallet:";

/** Whether a page is of this computer, or our own as an emulator sees it. */
export function isOwnOrigin(origin: string, requestUrl: string): boolean {
  const own = new URL(requestUrl);
  // A name could be anybody's who lets it point here.
  return isLoopbackUrl(origin) || (origin === own.origin && isIP(own.hostname) !== 0);
}

/** Whether a page that stands in for somebody else's may lead there, with a secret of the user. */
export function isTrustedRedirect(address: string, requestUrl: string): boolean {
  return (
    address.startsWith(APP_SCHEME) ||
    (URL.canParse(address) && isOwnOrigin(new URL(address).origin, requestUrl))
  );
}
