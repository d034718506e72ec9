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
 * React Navigation drops links without a prefix of the app, as payment links are, and joins neighbouring slashes,
 * between which a path leaves a value out. What stands in the query it hands on untouched.
 */
function packLink(link: string, parser: Pick<LocatorParserImpl, "parse">): string {
  const path = getInternalPath(parser.parse(link));
  return path === undefined ? link : MOBILE_PREFIX + new PathImpl([], { [PATH_KEY]: path });
}

/** The path of the app that React Navigation was given, packed or not. */
export function unpackPath(text: string): string {
  return PathImpl.parse(text).params?.[PATH_KEY]?.[0] ?? text;
}

/** How the navigation starts from the link that opened the app. */
export class LinkingOptionsProviderImpl {
  /** From then on a container that mounts shows what the user has reached since. */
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
          ? packLink(link.right, this.root.locatorParser)
          : undefined;
      },
      // React Navigation would listen on phones alone, and drop what comes before the screens are there.
      subscribe: () => () => {},
    };
    return this._linking;
  }
}
