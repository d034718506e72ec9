import type { Advert, AdvertSpot, OpaqueId } from "api";
import { computedStruct, makeObservable, observable, runInAction } from "mobx";
import type { Disposer } from "../basics";
import { getCurrentRoute, type NavigationRoot } from "./currentRoute";
import type { AdSuspensionStateService, AdTimeouts } from "./OverlaySuspensionState";

interface AdRoot extends NavigationRoot {
  readonly adRepositoryState: {
    readonly adBySpotById?: ReadonlyMap<OpaqueId, ReadonlyMap<AdvertSpot, Advert>>;
    readonly localTimeouts?: AdTimeouts;
    readonly globalTimeouts?: AdTimeouts;
    readonly forcedAdsBySpot?: ReadonlyMap<AdvertSpot, readonly Advert[]>;
  };
  readonly adSuspensionState: Pick<AdSuspensionStateService, "query" | "suspendAd">;
  readonly appStateHelper: { readonly isReadyToShowUserInterface: boolean };
  readonly timeState: { getNow(interval: number): number };
}

export interface SpotState {
  readonly adToDisplay: Advert | undefined;
  hideAd(time: number): Promise<void>;
}

/** Decides which advert each spot shows. */
export class AdVisibilityStateService {
  readonly splashMobile: SpotState;
  readonly splashDesktop: SpotState;
  readonly newModalMobile: SpotState;
  readonly newModalDesktop: SpotState;
  readonly installNativeMobile: SpotState;
  readonly installNativeDesktop: SpotState;
  readonly installTelegramMobile: SpotState;

  constructor(root: AdRoot, routesWithoutAds: ReadonlySet<string>) {
    const create = (spot: AdvertSpot) => new Spot(root, routesWithoutAds, spot);
    this.splashMobile = create("splash_mobile");
    this.splashDesktop = create("splash_desktop");
    this.newModalMobile = create("new_modal_mobile");
    this.newModalDesktop = create("new_modal_desktop");
    this.installNativeMobile = create("install_native_mobile");
    this.installNativeDesktop = create("install_native_desktop");
    this.installTelegramMobile = create("install_telegram_mobile");
  }

  /** A no-op, because MobX keeps the spots up to date while something observes them. */
  subscribe(): Disposer {
    return () => {};
  }
}

class Spot implements SpotState {
  /** Adverts that stay hidden until the app restarts. */
  private readonly _closedIds = observable.set<OpaqueId>();

  constructor(
    private readonly root: AdRoot,
    private readonly _routesWithoutAds: ReadonlySet<string>,
    private readonly _spot: AdvertSpot,
  ) {
    // Keep the same object when the server sends the same advert again.
    makeObservable(this, { adToDisplay: computedStruct });
  }

  get adToDisplay(): Advert | undefined {
    const { query } = this.root.adSuspensionState;
    const { adBySpotById, localTimeouts, globalTimeouts, forcedAdsBySpot } = this.root.adRepositoryState;
    const now = () => this.root.timeState.getNow(1000);
    if (
      !query ||
      !adBySpotById ||
      !localTimeouts ||
      !globalTimeouts ||
      !this.root.appStateHelper.isReadyToShowUserInterface ||
      this._routesWithoutAds.has(getCurrentRoute(this.root)?.kind ?? "") ||
      query.areSuspendedGlobally(globalTimeouts, now)
    ) {
      return undefined;
    }
    const timeouts = pickSpot(localTimeouts, this._spot);
    const pending = query.selectPending(timeouts, now);
    const ids = [...pickSpot(adBySpotById, this._spot).keys()].filter(
      (id) => !this._closedIds.has(id) && (pending.has(id) || !timeouts.has(id)),
    );
    const forced = forcedAdsBySpot?.get(this._spot)?.find((advert) => ids.includes(advert.id));
    const id = forced?.id ?? query.selectLongestIntact(ids, this._spot);
    return id === undefined ? undefined : adBySpotById.get(id)?.get(this._spot);
  }

  async hideAd(time: number): Promise<void> {
    const advert = this.adToDisplay;
    if (!advert) {
      return;
    }
    await this.root.adSuspensionState.suspendAd(advert.id, this._spot, time);
    // If the advert has no `close_time`, or is still visible because storage has failed, hide it until the app
    // restarts.
    if (typeof advert.options?.close_time !== "number" || this.adToDisplay?.id === advert.id) {
      runInAction(() => this._closedIds.add(advert.id));
    }
  }
}

function pickSpot<T>(
  bySpotById: ReadonlyMap<OpaqueId, ReadonlyMap<AdvertSpot, T>>,
  spot: AdvertSpot,
): ReadonlyMap<OpaqueId, ReadonlyMap<AdvertSpot, T>> {
  const picked = new Map<OpaqueId, ReadonlyMap<AdvertSpot, T>>();
  for (const [id, bySpot] of bySpotById) {
    const item = bySpot.get(spot);
    if (item !== undefined) {
      picked.set(id, new Map([[spot, item]]));
    }
  }
  return picked;
}
