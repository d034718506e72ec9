import type { BlockchainNetwork } from "api";
import type { ConnectionStatus, Disposer, JsonRpcCaller } from "common";
import { computed, makeObservable, observableRef, runInAction } from "mobx";
import { onEachConnection } from "../config";

/** The blockchain networks with their explorers and warnings. Asked anew on every connection. */
export class BlockchainNetworksRepositoryStateService {
  private _networks?: BlockchainNetwork[];

  constructor(
    private readonly root: {
      readonly connectionState: { readonly latestStatus: ConnectionStatus };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {
    makeObservable<this, "_networks">(this, {
      _networks: observableRef,
      blockchainNetworkByWalletNetwork: computed,
    });
  }

  subscribe(): Disposer {
    return onEachConnection(this.root, () => this._load());
  }

  /** By the name that wallets and transactions carry. */
  get blockchainNetworkByWalletNetwork(): ReadonlyMap<string, BlockchainNetwork> | undefined {
    return this._networks && new Map(this._networks.map((network) => [network.wallet_network, network]));
  }

  private async _load(): Promise<void> {
    const networks = await this.root.tovrinWalletJsonRpcClient.call("blockchain_network.list", {});
    if (networks.success) {
      runInAction(() => {
        this._networks = networks.right;
      });
    }
  }
}
