import type { BlockchainNetwork } from "api";
import { computed, makeObservable } from "mobx";
import { ServerSetting, type ServerSettingRoot } from "../config";

/** The blockchain networks with their explorers and warnings. */
export class BlockchainNetworksRepositoryStateService extends ServerSetting<BlockchainNetwork[]> {
  constructor(root: ServerSettingRoot) {
    super(root, (client) => client.call("blockchain_network.list", {}));
    makeObservable(this, { blockchainNetworkByWalletNetwork: computed });
  }

  /** By the name that wallets and transactions carry. */
  get blockchainNetworkByWalletNetwork(): ReadonlyMap<string, BlockchainNetwork> | undefined {
    return this._latest && new Map(this._latest.map((network) => [network.wallet_network, network]));
  }
}
