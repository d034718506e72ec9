import { type Either, unwrap } from "../basics";
import { getInternalPath, type Locator, type LocatorParserImpl, LocatorStringifierImpl } from "./Locator";
import { MOBILE_PREFIX, PREFIXES } from "./prefixes";

interface LocationRoot {
  readonly locatorParser: Pick<LocatorParserImpl, "parse">;
  readonly externalLocation: { open(url: string): Promise<Either> };
}

/** Opens links of any kind. If nothing can open a link, `open` rejects with the error object. */
export class ForegroundLocationImpl {
  constructor(
    private readonly root: LocationRoot & { readonly navigation: { openPath(path: string): unknown } },
  ) {}

  open(target: string | Locator): Promise<void> {
    return open(this.root, target, async (path) => {
      await this.root.navigation.openPath(path);
    });
  }
}

/**
 * Opens links while the app runs in the background without a screen. To open one of the app's own screens, it asks the
 * system to start the app with the link.
 */
export class BackgroundLocationImpl {
  constructor(private readonly root: LocationRoot) {}

  open(target: string | Locator): Promise<void> {
    return open(this.root, target, (path) => unwrap(this.root.externalLocation.open(MOBILE_PREFIX + path)));
  }
}

function open(
  root: LocationRoot,
  target: string | Locator,
  openPath: (path: string) => Promise<void>,
): Promise<void> {
  const openLocator = async (locator: Locator): Promise<void> => {
    const path = getInternalPath(locator);
    return path === undefined
      ? unwrap(root.externalLocation.open(new LocatorStringifierImpl().stringify(locator)))
      : openPath(path);
  };
  const opening = openLocator(typeof target === "string" ? root.locatorParser.parse(target) : target);
  // Most callers don't await this promise. Without the handler, a link that can't be opened would be an unhandled
  // rejection.
  opening.catch(() => {});
  return opening;
}

const OAUTH_REDIRECT = "com.tovrinwallet:/oauthredirect";

/**
 * Recognizes the links that take the user from the browser back to the app after a sign-in. The navigation ignores
 * these links, because they don't belong to a screen.
 */
export class SpecialLocationImpl {
  getOauthRedirect(): string {
    return OAUTH_REDIRECT;
  }

  isSpecial(link: string): boolean {
    return link.startsWith(OAUTH_REDIRECT);
  }
}

export class MobilePrefixProviderImpl {
  getPrefixes(): string[] {
    return [...PREFIXES];
  }
}
