import { BusImpl, CachedConsumableImpl, type Disposer, type Either, wrap } from "common";
import type { LocationSource } from "core";
import { getLaunchLink, onLink } from "./deviceLinks";

/** The links that open the app or reach it while it runs. */
export class MobileInternalLocationService implements LocationSource {
  readonly updates = new BusImpl<[link: string]>();
  private readonly _launchLink = new CachedConsumableImpl(() => wrap(getLaunchLink));

  // biome-ignore lint/complexity/noUselessConstructor: built with the root, like every service.
  constructor(_root: unknown) {}

  getInitial(): Promise<Either<string | undefined>> {
    return this._launchLink.consume();
  }

  subscribe(): Disposer {
    return onLink((link) => this.updates.send(link));
  }
}
