import type { BlockchainNetwork } from "api";
import { computed, makeObservable } from "mobx";
import { BaseServerData, type ServerDataRoot } from "../config";

/** The blockchain networks with their explorers and warnings. */
export class BlockchainNetworksRepositoryStateService extends BaseServerData<BlockchainNetwork[]> {
  constructor(root: ServerDataRoot) {
    super(root, (client) => client.call("blockchain_network.list", {}));
    makeObservable(this, { blockchainNetworkByWalletNetwork: computed });
  }

  /** The keys are the names that wallets and transactions use for the networks. */
  get blockchainNetworkByWalletNetwork(): ReadonlyMap<string, BlockchainNetwork> | undefined {
    return this._latest && new Map(this._latest.map((network) => [network.wallet_network, network]));
  }
}
