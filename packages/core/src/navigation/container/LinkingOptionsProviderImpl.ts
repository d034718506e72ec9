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

/** Which links the navigation follows. */
export class LinkingOptionsProviderImpl {
  private _linking?: LinkingOptions<ParamListBase>;
  private _isInitialLinkGiven = false;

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
      getInitialURL: () => this._takeInitialLink(),
      subscribe: (listener) => {
        const { locationSource, locatorParser } = this.root;
        return locationSource.updates.listen((link) => listener(packLink(link, locatorParser)));
      },
    };
    return this._linking;
  }

  /** Once: a container that mounts later, in the other layout, is to show what the user has reached since. */
  private async _takeInitialLink(): Promise<string | undefined> {
    if (this._isInitialLinkGiven) {
      return undefined;
    }
    this._isInitialLinkGiven = true;
    const link = await this.root.locationSource.getInitial();
    return link.success && link.right !== undefined
      ? packLink(link.right, this.root.locatorParser)
      : undefined;
  }
}
