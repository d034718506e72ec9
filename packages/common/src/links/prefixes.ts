export const MOBILE_PREFIX = "com.tovrinwallet://";

// These are build settings, described in the README. The prefixes are full URLs, such as "https://wallet.example/". If
// a prefix isn't set, no link matches it. Write out `process.env.NAME` each time, because the bundler replaces this
// text with the value.
export const LOCAL_WEB_PREFIX = ensureTrailingSlash(process.env.EXPO_PUBLIC_LOCAL_WEB_PREFIX);
export const PRODUCTION_WEB_PREFIX = ensureTrailingSlash(process.env.EXPO_PUBLIC_PRODUCTION_WEB_PREFIX);
export const DEVELOPMENT_WEB_PREFIX = ensureTrailingSlash(process.env.EXPO_PUBLIC_DEVELOPMENT_WEB_PREFIX);
export const PRODUCTION_TELEGRAM_PREFIX = ensureTrailingSlash(
  process.env.EXPO_PUBLIC_PRODUCTION_TELEGRAM_PREFIX,
);
export const DEVELOPMENT_TELEGRAM_PREFIX = ensureTrailingSlash(
  process.env.EXPO_PUBLIC_DEVELOPMENT_TELEGRAM_PREFIX,
);
export const FIREBASE_DYNAMIC_LINKS_PREFIX = ensureTrailingSlash(
  process.env.EXPO_PUBLIC_FIREBASE_DYNAMIC_LINKS_PREFIX,
);
export const LINK_TOVRIN_WALLET_PREFIX = ensureTrailingSlash(
  process.env.EXPO_PUBLIC_LINK_TOVRIN_WALLET_PREFIX,
);
export const CHROME_EXTENSION_ID = process.env.EXPO_PUBLIC_CHROME_EXTENSION_ID ?? "";
export const GOOGLE_PLAY_LINK =
  process.env.EXPO_PUBLIC_GOOGLE_PLAY_LINK ??
  "https://play.google.com/store/apps/details?id=com.tovrinwallet";
export const APP_STORE_LINK = process.env.EXPO_PUBLIC_APP_STORE_LINK ?? "";

/** Links that start with one of these open in the app. */
export const PREFIXES: readonly string[] = [
  MOBILE_PREFIX,
  LOCAL_WEB_PREFIX,
  PRODUCTION_WEB_PREFIX,
  DEVELOPMENT_WEB_PREFIX,
  PRODUCTION_TELEGRAM_PREFIX,
  DEVELOPMENT_TELEGRAM_PREFIX,
  CHROME_EXTENSION_ID && `chrome-extension://${CHROME_EXTENSION_ID}`,
  // Remove prefixes that aren't set. They are empty strings, which would match every link.
].filter((prefix) => prefix !== "");

export function splitByPrefix(link: string): [prefix: string, rest: string] | undefined {
  const prefix = PREFIXES.find((candidate) => link.startsWith(candidate));
  return prefix === undefined ? undefined : [prefix, link.slice(prefix.length)];
}

/**
 * Adds a slash if there is none. Otherwise, "https://wallet.example" would also match
 * "https://wallet.example.attacker.com".
 */
export function ensureTrailingSlash(address = ""): string {
  return address === "" || address.endsWith("/") ? address : `${address}/`;
}
