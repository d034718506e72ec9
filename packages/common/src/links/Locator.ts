import { KNOWN_CRYPTO_PROTOCOLS, parseCryptoUri } from "./cryptoUri";
import { PathImpl } from "./Path";
import {
  FIREBASE_DYNAMIC_LINKS_PREFIX,
  LINK_TOVRIN_WALLET_PREFIX,
  MOBILE_PREFIX,
  splitByPrefix,
} from "./prefixes";

/** A link to a screen of the app. */
export const INTERNAL: unique symbol = Symbol("INTERNAL");
/** A payment link. */
export const CRYPTO: unique symbol = Symbol("CRYPTO");
/** A short link that wraps another link. */
export const WRAPPED: unique symbol = Symbol("WRAPPED");
export const EXTERNAL: unique symbol = Symbol("EXTERNAL");

export type Locator =
  | { kind: typeof INTERNAL; path: string }
  | { kind: typeof CRYPTO; uri: string }
  | { kind: typeof WRAPPED; payload: Locator }
  | { kind: typeof EXTERNAL; url: string };

/** Limits how deeply links are unwrapped, because a link can contain any number of nested links. */
const MAX_DEPTH = 5;

export class LocatorParserImpl {
  parse(text: string): Locator {
    return parseLocator(text, MAX_DEPTH);
  }
}

function parseLocator(text: string, depth: number): Locator {
  const [, path] = splitByPrefix(text) ?? [];
  if (path !== undefined || text.startsWith("/")) {
    return { kind: INTERNAL, path: path ?? text };
  }
  if (KNOWN_CRYPTO_PROTOCOLS.some((protocol) => protocol === parseCryptoUri(text)?.protocol)) {
    return { kind: CRYPTO, uri: text };
  }
  const payload = depth > 0 ? readWrappedLink(text) : undefined;
  return payload === undefined
    ? { kind: EXTERNAL, url: text }
    : { kind: WRAPPED, payload: parseLocator(payload, depth - 1) };
}

function readWrappedLink(text: string): string | undefined {
  const isWrapper = [FIREBASE_DYNAMIC_LINKS_PREFIX, LINK_TOVRIN_WALLET_PREFIX].some(
    (prefix) => prefix !== "" && text.startsWith(prefix),
  );
  const link = isWrapper ? PathImpl.parse(text).params?.link?.[0] : undefined;
  return link && /^(?:[a-z][a-z\d+.-]*:|\/)/i.test(link) ? link : undefined;
}

/** The path inside the app, or `undefined` if the link leads outside the app. */
export function getInternalPath(locator: Locator): string | undefined {
  switch (locator.kind) {
    case INTERNAL:
      return locator.path;
    case CRYPTO:
      return new PathImpl([], { uri: locator.uri }).toString();
    case WRAPPED:
      return getInternalPath(locator.payload);
    case EXTERNAL:
      return undefined;
  }
}

/** Converts a locator to a link that opens the same screen, payment or web page. */
export class LocatorStringifierImpl {
  stringify(locator: Locator): string {
    switch (locator.kind) {
      case INTERNAL:
        return MOBILE_PREFIX + locator.path;
      case CRYPTO:
        return locator.uri;
      case WRAPPED:
        return this.stringify(locator.payload);
      case EXTERNAL:
        return locator.url;
    }
  }
}
