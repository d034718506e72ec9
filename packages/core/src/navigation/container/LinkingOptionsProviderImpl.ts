import type { LinkingOptions, ParamListBase } from "@react-navigation/native";
import {
  getInternalPath,
  type LocatorParserImpl,
  MOBILE_PREFIX,
  type MobilePrefixProviderImpl,
  PathImpl,
  type SpecialLocationImpl,
} from "common";
import type { LocationSource } from "../../platform";

const PATH_KEY = "path";

/**
 * Moves the whole path of a link into a query parameter, because React Navigation doesn't change queries. Otherwise,
 * React Navigation would drop links that don't start with one of the app's prefixes, such as payment links. It would
 * also turn "//" into "/", although the empty segment stands for a missing value.
 */
function encodeLinkInQuery(link: string, parser: Pick<LocatorParserImpl, "parse">): string {
  const path = getInternalPath(parser.parse(link));
  return path === undefined ? link : MOBILE_PREFIX + new PathImpl([], { [PATH_KEY]: path });
}

/** Returns the path that `encodeLinkInQuery` has moved into the query. Returns other paths unchanged. */
export function decodeLinkFromQuery(text: string): string {
  return PathImpl.parse(text).params?.[PATH_KEY]?.[0] ?? text;
}

/** Lets React Navigation start with the link that opened the app. */
export class LinkingOptionsProviderImpl {
  /**
   * Whether the link that opened the app has been shown. Containers that are mounted after that ignore the link and
   * continue where the user was.
   */
  isInitialLinkShown = false;
  private _linking?: LinkingOptions<ParamListBase>;

  constructor(
    private readonly root: {
      readonly locationSource: LocationSource;
      readonly locatorParser: Pick<LocatorParserImpl, "parse">;
      readonly prefixProvider: Pick<MobilePrefixProviderImpl, "getPrefixes">;
      readonly specialLocation: Pick<SpecialLocationImpl, "isSpecial">;
    },
  ) {}

  get linking(): LinkingOptions<ParamListBase> {
    this._linking ??= {
      prefixes: this.root.prefixProvider.getPrefixes(),
      filter: (link) => !this.root.specialLocation.isSpecial(link),
      getInitialURL: async () => {
        const link = await this.root.locationSource.getInitial();
        return link.success && link.right !== undefined
          ? encodeLinkInQuery(link.right, this.root.locatorParser)
          : undefined;
      },
      // `BaseNavigationImpl` handles all later links. React Navigation would only listen on phones, and drop links that
      // arrive before the screens are rendered.
      subscribe: () => () => {},
    };
    return this._linking;
  }
}
