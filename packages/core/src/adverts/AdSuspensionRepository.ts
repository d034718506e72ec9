/*
 * Remembers closed adverts under the key "ads" of the JSON store, as a record from advert id to
 * spot number to closing time. `suspendAd` writes to it and `createAdsQuery` wraps it in a query
 * object, both through the same `StoredValue`. A failed read is returned to the caller as it is.
 */
import type { AdvertSpot, OpaqueId } from "api";
import { type Either, isRecord, success } from "common";
import type { JsonKeyValueStoreImpl } from "../storage";
import { StoredValue } from "../storage/StoredValue";
import { AdSuspensionQueryImpl, type ClosedAdverts } from "./AdSuspensionQuery";
import { CompactAdvertSpot } from "./spots";

/** Stores when the user closed each advert. */
export class AdSuspensionRepositoryImpl {
  private readonly _stored: StoredValue<ClosedAdverts>;

  constructor(root: { readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set"> }) {
    this._stored = new StoredValue(() => root.jsonKeyValueStore, "ads", readClosedAdverts);
  }

  async createAdsQuery(): Promise<Either<AdSuspensionQueryImpl>> {
    const closedAdverts = await this._stored.get();
    return closedAdverts.success ? success(new AdSuspensionQueryImpl(closedAdverts.right)) : closedAdverts;
  }

  suspendAd(id: OpaqueId, spot: AdvertSpot, time: number): Promise<Either> {
    const compactSpot = CompactAdvertSpot[spot];
    // Spreading `undefined` adds nothing, so the first closing of an advert needs no special case.
    // The spreads also keep its other spots and fields.
    return this._stored.change(({ bySpotById, ...others }) => {
      const advert = bySpotById[id];
      // Whole seconds, rounded down: 5900 ms becomes 5.
      const entry = { ...advert?.bySpot[compactSpot], at: Math.floor(time / 1000) };
      return {
        ...others,
        bySpotById: {
          ...bySpotById,
          [id]: { ...advert, bySpot: { ...advert?.bySpot, [compactSpot]: entry } },
        },
      };
    });
  }
}

function readClosedAdverts(stored: unknown): ClosedAdverts {
  return isRecord(stored) && isRecord(stored.bySpotById)
    ? (stored as unknown as ClosedAdverts)
    : { bySpotById: {} };
}
