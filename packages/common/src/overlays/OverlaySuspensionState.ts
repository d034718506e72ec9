import type { AdvertSpot, OpaqueId } from "api";
import { action, makeObservable, observableRef } from "mobx";
import { type Disposer, type Either, StaleAnswerFilter } from "../basics";

/**
 * Caches which adverts or warnings stay hidden for a while because the user has closed them. This information comes
 * from storage.
 */
class OverlaySuspensionState<Q> {
  query?: Q;
  private readonly _reads = new StaleAnswerFilter();

  constructor(private readonly _read: () => Promise<Either<Q>>) {
    makeObservable<this, "_hold">(this, { query: observableRef, _hold: action });
  }

  subscribe(): Disposer {
    void this._refresh();
    return () => {};
  }

  protected async _refresh(): Promise<void> {
    const accept = this._reads.start();
    const query = await this._read();
    if (query.success && accept()) {
      this._hold(query.right);
    }
  }

  private _hold(query: Q): void {
    this.query = query;
  }
}

export type AdTimeouts = ReadonlyMap<OpaqueId, ReadonlyMap<AdvertSpot, number>>;

export interface AdSuspensionQuery {
  areSuspendedGlobally(timeouts: AdTimeouts, now: () => number): boolean;
  selectPending(timeouts: AdTimeouts, now: () => number): ReadonlySet<OpaqueId>;
  selectLongestIntact(ids: Iterable<OpaqueId>, spot: AdvertSpot): OpaqueId | undefined;
}

export class AdSuspensionStateService extends OverlaySuspensionState<AdSuspensionQuery> {
  constructor(
    private readonly root: {
      readonly adSuspensionRepository: {
        createAdsQuery(): Promise<Either<AdSuspensionQuery>>;
        suspendAd(id: OpaqueId, spot: AdvertSpot, time: number): Promise<Either>;
      };
    },
  ) {
    super(() => this.root.adSuspensionRepository.createAdsQuery());
  }

  async suspendAd(id: OpaqueId, spot: AdvertSpot, time: number): Promise<void> {
    await this.root.adSuspensionRepository.suspendAd(id, spot, time);
    await this._refresh();
  }
}

export interface BlockchainNetworksSuspensionQuery {
  areSuspended(network: string, now: () => number): boolean;
}

export class BlockchainNetworksSuspensionStateService extends OverlaySuspensionState<BlockchainNetworksSuspensionQuery> {
  constructor(
    private readonly root: {
      readonly blockchainNetworksSuspensionRepository: {
        createBlockChainNetworksQuery(): Promise<Either<BlockchainNetworksSuspensionQuery>>;
        suspendBlockChainNetworks(network: string, time: number): Promise<Either>;
      };
    },
  ) {
    super(() => this.root.blockchainNetworksSuspensionRepository.createBlockChainNetworksQuery());
  }

  async suspend(network: string, time: number): Promise<void> {
    await this.root.blockchainNetworksSuspensionRepository.suspendBlockChainNetworks(network, time);
    await this._refresh();
  }
}
