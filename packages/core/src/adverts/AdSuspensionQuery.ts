import type { AdvertSpot, OpaqueId } from "api";
import { expr, use } from "common";
import type { BySpotById } from "./AdRepositoryState";
import { CompactAdvertSpot } from "./spots";

/** The time at which the user last closed each advert in each spot, in whole seconds. */
export interface ClosedAdverts {
  bySpotById: Record<OpaqueId, { bySpot: Partial<Record<CompactAdvertSpot, { at?: number }>> }>;
}

type Now = number | (() => number);

/**
 * Uses a snapshot of the stored data to check which adverts are hidden because the user has closed them. Observers
 * re-run when a result changes, but not every time the clock ticks.
 */
export class AdSuspensionQueryImpl {
  constructor(private readonly _closedAdverts: ClosedAdverts) {}

  areSuspendedGlobally(timeouts: BySpotById<number>, now: Now): boolean {
    return expr(() => [...timeouts.keys()].some((id) => this._isSuspended(id, timeouts, now)));
  }

  /**
   * Returns the adverts in `timeouts` that can be shown, because the user has never closed them or because their
   * timeout is over.
   */
  selectPending(timeouts: BySpotById<number>, now: Now): ReadonlySet<OpaqueId> {
    return new Set([...timeouts.keys()].filter((id) => !expr(() => this._isSuspended(id, timeouts, now))));
  }

  /** Returns the first advert that was never closed in this spot, or else the one that was closed longest ago. */
  selectLongestIntact(ids: Iterable<OpaqueId>, spot: AdvertSpot): OpaqueId | undefined {
    let longestIntact: OpaqueId | undefined;
    let earliest = Number.POSITIVE_INFINITY;
    for (const id of ids) {
      const closedAt = this._getClosedAt(id, spot);
      if (closedAt === undefined) {
        return id;
      }
      if (closedAt <= earliest) {
        earliest = closedAt;
        longestIntact = id;
      }
    }
    return longestIntact;
  }

  private _isSuspended(id: OpaqueId, timeouts: BySpotById<number>, now: Now): boolean {
    return [...(timeouts.get(id) ?? [])].some(([spot, timeout]) => {
      const closedAt = this._getClosedAt(id, spot);
      return closedAt !== undefined && use(now) < closedAt * 1000 + timeout;
    });
  }

  private _getClosedAt(id: OpaqueId, spot: AdvertSpot): number | undefined {
    return this._closedAdverts.bySpotById[id]?.bySpot[CompactAdvertSpot[spot]]?.at;
  }
}
