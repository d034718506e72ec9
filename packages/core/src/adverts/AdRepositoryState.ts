import type { Advert, AdvertSpot, Id } from "api";
import type { ConnectionStatus, Disposer, JsonRpcCaller } from "common";
import { compareStructural, computed, makeObservable, observableRef, runInAction } from "mobx";
import { onEachConnection } from "../config";

/** By advert and spot: an advert may show in several spots. */
export type BySpotById<T> = ReadonlyMap<Id, ReadonlyMap<AdvertSpot, T>>;

/** The adverts of the server. Asked anew on every connection. */
export class AdRepositoryStateService {
  private _adverts?: Advert[];

  constructor(
    private readonly root: {
      readonly connectionState: { readonly latestStatus: ConnectionStatus };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {
    makeObservable<this, "_adverts">(this, {
      _adverts: observableRef,
      adBySpotById: computed,
      localTimeouts: computed,
      globalTimeouts: computed,
      spots: computed({ equals: compareStructural }),
      forcedAdsBySpot: computed,
    });
  }

  subscribe(): Disposer {
    return onEachConnection(this.root, () => this._load());
  }

  get adBySpotById(): BySpotById<Advert> | undefined {
    if (!this._adverts) {
      return undefined;
    }
    const adBySpotById = new Map<Id, Map<AdvertSpot, Advert>>();
    for (const advert of this._adverts) {
      const bySpot = adBySpotById.get(advert.id) ?? new Map<AdvertSpot, Advert>();
      adBySpotById.set(advert.id, bySpot.set(advert.spot, advert));
    }
    return adBySpotById;
  }

  /** How long, in milliseconds, an advert stays away from a spot where it was closed. */
  get localTimeouts(): BySpotById<number> | undefined {
    return (
      this.adBySpotById &&
      translateAdsToTimeouts(this.adBySpotById, ({ options }) => toMs(options?.close_time))
    );
  }

  /** How long, in milliseconds, no advert shows at all after one was closed. */
  get globalTimeouts(): BySpotById<number> | undefined {
    return (
      this.adBySpotById && translateAdsToTimeouts(this.adBySpotById, ({ options }) => toMs(options?.ttl))
    );
  }

  get spots(): ReadonlySet<AdvertSpot> | undefined {
    return this._adverts && new Set(this._adverts.map(({ spot }) => spot));
  }

  /** Adverts that go before the others. */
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

  private async _load(): Promise<void> {
    const adverts = await this.root.tovrinWalletJsonRpcClient.call("ads.get", {});
    if (adverts.success) {
      runInAction(() => {
        this._adverts = adverts.right.items;
      });
    }
  }
}

/** Leaves out what has no time-out. */
export function translateAdsToTimeouts(
  adBySpotById: BySpotById<Advert>,
  pick: (advert: Advert) => number | undefined,
): BySpotById<number> {
  const timeouts = new Map<Id, Map<AdvertSpot, number>>();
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
