/*
 * Keeps the closing times of all networks in one stored record, with the network as the key. A
 * query is built from the record as it was when read, so it doesn't notice warnings that are
 * closed afterwards; create a new one for that.
 */
import { type Either, isRecord, success } from "common";
import type { JsonKeyValueStoreImpl } from "../storage";
import { StoredValue } from "../storage/StoredValue";
import {
  BlockchainNetworksSuspensionQueryImpl,
  type ClosedWarnings,
} from "./BlockchainNetworksSuspensionQuery";

/** Remembers when the user closed each network's warning. */
export class BlockchainNetworksSuspensionRepositoryImpl {
  private readonly _stored: StoredValue<ClosedWarnings>;

  constructor(root: { readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set"> }) {
    this._stored = new StoredValue(
      () => root.jsonKeyValueStore,
      "lastBlockchainNetworkWarningSuggestionTs",
      readClosedWarnings,
    );
  }

  async createBlockChainNetworksQuery(): Promise<Either<BlockchainNetworksSuspensionQueryImpl>> {
    const closedWarnings = await this._stored.get();
    // A failed read is passed on, and not mistaken for "no warning was closed".
    return closedWarnings.success
      ? success(new BlockchainNetworksSuspensionQueryImpl(closedWarnings.right))
      : closedWarnings;
  }

  suspendBlockChainNetworks(network: string, ts: number): Promise<Either> {
    // Keeps the other networks' times. Closing the same warning again replaces its time.
    return this._stored.change((closedWarnings) => ({ ...closedWarnings, [network]: { ts } }));
  }
}

/**
 * Anything that isn't a record counts as no closed warnings.
 */
function readClosedWarnings(stored: unknown): ClosedWarnings {
  return isRecord(stored) ? (stored as ClosedWarnings) : {};
}
