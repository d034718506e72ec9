import type { LinkingOptions, ParamListBase } from "@react-navigation/native";
import type { MobilePrefixProviderImpl, SpecialLocationImpl } from "common";
import type { LocationSource } from "../../platform";

/** Which links the navigation follows. */
export class LinkingOptionsProviderImpl {
  private _linking?: LinkingOptions<ParamListBase>;
  private _isInitialLinkGiven = false;

  constructor(
    private readonly root: {
      readonly locationSource: LocationSource;
      readonly prefixProvider: Pick<MobilePrefixProviderImpl, "getPrefixes">;
      readonly specialLocation: Pick<SpecialLocationImpl, "isSpecial">;
    },
  ) {}

  get linking(): LinkingOptions<ParamListBase> {
    this._linking ??= {
      prefixes: this.root.prefixProvider.getPrefixes(),
      filter: (link) => !this.root.specialLocation.isSpecial(link),
      getInitialURL: () => this._takeInitialLink(),
      subscribe: (listener) => this.root.locationSource.updates.listen(listener),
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
    return link.success ? link.right : undefined;
  }
}
