import type { Advert, AdvertSpot, OpaqueId } from "api";
import { compareStructural, computed, makeObservable } from "mobx";
import { BaseServerData, type ServerDataRoot } from "../config";

/** Maps the id of an advert to one value per spot, because the same advert can appear in several spots. */
export type BySpotById<T> = ReadonlyMap<OpaqueId, ReadonlyMap<AdvertSpot, T>>;

/** Loads the adverts from the server. */
export class AdRepositoryStateService extends BaseServerData<{ items: Advert[] }> {
  constructor(root: ServerDataRoot) {
    super(root, (client) => client.call("ads.get", {}));
    makeObservable(this, {
      adBySpotById: computed,
      localTimeouts: computed,
      globalTimeouts: computed,
      spots: computed({ equals: compareStructural }),
      forcedAdsBySpot: computed,
    });
  }

  get adBySpotById(): BySpotById<Advert> | undefined {
    if (!this._adverts) {
      return undefined;
    }
    const adBySpotById = new Map<OpaqueId, Map<AdvertSpot, Advert>>();
    for (const advert of this._adverts) {
      const bySpot = adBySpotById.get(advert.id) ?? new Map<AdvertSpot, Advert>();
      adBySpotById.set(advert.id, bySpot.set(advert.spot, advert));
    }
    return adBySpotById;
  }

  /** How long an advert stays hidden in a spot after the user has closed it there, in milliseconds. */
  get localTimeouts(): BySpotById<number> | undefined {
    return (
      this.adBySpotById &&
      translateAdsToTimeouts(this.adBySpotById, ({ options }) => toMs(options?.close_time))
    );
  }

  /** How long closing an advert hides all adverts, in milliseconds. This depends on which advert was closed. */
  get globalTimeouts(): BySpotById<number> | undefined {
    return (
      this.adBySpotById && translateAdsToTimeouts(this.adBySpotById, ({ options }) => toMs(options?.ttl))
    );
  }

  get spots(): ReadonlySet<AdvertSpot> | undefined {
    return this._adverts && new Set(this._adverts.map(({ spot }) => spot));
  }

  /** Adverts that take precedence over the other adverts in the same spot. */
  get forcedAdsBySpot(): ReadonlyMap<AdvertSpot, Advert[]> | undefined {
    if (!this._adverts) {
      return undefined;
    }
    const forcedAdsBySpot = new Map<AdvertSpot, Advert[]>();
    for (const advert of this._adverts.filter(({ options }) => options?.force)) {
      forcedAdsBySpot.set(advert.spot, [...(forcedAdsBySpot.get(advert.spot) ?? []), advert]);
    }
    return forcedAdsBySpot;
  }

  private get _adverts(): Advert[] | undefined {
    return this._latest?.items;
  }
}

/** Maps adverts to the timeout that `pick` returns. Leaves out adverts without a timeout. */
export function translateAdsToTimeouts(
  adBySpotById: BySpotById<Advert>,
  pick: (advert: Advert) => number | undefined,
): BySpotById<number> {
  const timeouts = new Map<OpaqueId, Map<AdvertSpot, number>>();
  for (const [id, adBySpot] of adBySpotById) {
    for (const [spot, advert] of adBySpot) {
      const timeout = pick(advert);
      if (timeout !== undefined) {
        timeouts.set(id, (timeouts.get(id) ?? new Map<AdvertSpot, number>()).set(spot, timeout));
      }
    }
  }
  return timeouts;
}

function toMs(seconds: number | null | undefined): number | undefined {
  return typeof seconds === "number" ? seconds * 1000 : undefined;
}
