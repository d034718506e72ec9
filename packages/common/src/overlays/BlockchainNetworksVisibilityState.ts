import type { BlockchainNetwork } from "api";
import { computedStruct, makeObservable, observable, runInAction } from "mobx";
import { type Disposer, isRecord } from "../basics";
import { getCurrentRoute, type NavigationRoot } from "./currentRoute";
import type { BlockchainNetworksSuspensionStateService } from "./OverlaySuspensionState";

interface NetworkRoot extends NavigationRoot {
  readonly blockchainNetworksRepositoryState: {
    readonly blockchainNetworkByWalletNetwork?: ReadonlyMap<string, BlockchainNetwork>;
  };
  readonly blockchainNetworksSuspensionState: Pick<
    BlockchainNetworksSuspensionStateService,
    "query" | "suspend"
  >;
  readonly timeState: { getNow(interval: number): number };
}

/** Decides whether to show a warning about the network that the user is about to use. */
export class BlockchainNetworksVisibilityStateService {
  readonly modal: NetworkWarning;

  constructor(root: NetworkRoot, routesWithBlockchainNetworksWarning: ReadonlySet<string>) {
    this.modal = new NetworkWarning(root, routesWithBlockchainNetworksWarning);
  }

  /** A no-op, because MobX keeps the warning up to date while something observes it. */
  subscribe(): Disposer {
    return () => {};
  }
}

class NetworkWarning {
  /** Networks whose warning stays hidden until the app restarts, because storage has failed. */
  private readonly _closedNetworks = observable.set<string>();

  constructor(
    private readonly root: NetworkRoot,
    private readonly _routes: ReadonlySet<string>,
  ) {
    makeObservable(this, { networkToDisplay: computedStruct });
  }

  get networkToDisplay(): BlockchainNetwork | undefined {
    const { query } = this.root.blockchainNetworksSuspensionState;
    const route = getCurrentRoute(this.root);
    const { addressNetwork } = isRecord(route?.params) ? route.params : {};
    if (!query || !route || !this._routes.has(route.kind) || typeof addressNetwork !== "string") {
      return undefined;
    }
    const { blockchainNetworkByWalletNetwork } = this.root.blockchainNetworksRepositoryState;
    const network = blockchainNetworkByWalletNetwork?.get(addressNetwork);
    const isDue =
      Object.keys(network?.status_message ?? {}).length > 0 &&
      !this._closedNetworks.has(addressNetwork) &&
      !query.areSuspended(addressNetwork, () => this.root.timeState.getNow(1000));
    return isDue ? network : undefined;
  }

  async hideNetwork(time: number): Promise<void> {
    const network = this.networkToDisplay?.wallet_network;
    if (network === undefined) {
      return;
    }
    await this.root.blockchainNetworksSuspensionState.suspend(network, time);
    // Hide a closed warning even if storage fails.
    if (this.networkToDisplay?.wallet_network === network) {
      runInAction(() => this._closedNetworks.add(network));
    }
  }
}
