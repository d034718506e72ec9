import {
  type CurrencyStoreImpl,
  type Disposer,
  GENERAL_JSON_RPC_ERROR,
  listenToServerEvent,
  type ServerNotificationSource,
  type WalletStoreService,
} from "common";
import {
  type AggregationDetailedItem,
  type BlockchainNetworksRepositoryStateService,
  LoadFailureFlag,
  toAggregationDetailedItem,
  type WalletTransactionsRequestHelperImpl,
} from "core";
import { computed, makeObservable, observableRef, runInAction } from "mobx";
import { prepareTransaction, type TransactionDetails } from "./prepareTransaction";

/** The view model for the details of a transaction. */
export class TransactionDetailsState {
  private _transaction?: AggregationDetailedItem = undefined;
  readonly loadFailureFlag = new LoadFailureFlag(() => !this.details && !this._isMissing);
  private _isMissing = false;

  constructor(
    private readonly root: {
      readonly blockchainNetworksRepositoryState: Pick<
        BlockchainNetworksRepositoryStateService,
        "blockchainNetworkByWalletNetwork"
      >;
      readonly currencyStore: Pick<
        CurrencyStoreImpl,
        "getCryptoCurrencies" | "getCryptoCurrency" | "refreshCryptoCurrencies"
      >;
      readonly tovrinWalletJsonRpcServer: ServerNotificationSource;
      readonly walletStore: Pick<WalletStoreService, "refreshWallets">;
      readonly walletTransactionsRequestHelper: Pick<
        WalletTransactionsRequestHelperImpl,
        "getTransactionById"
      >;
    },
    private readonly _id: string,
  ) {
    makeObservable<this, "_transaction" | "_isMissing">(this, {
      _transaction: observableRef,
      _isMissing: observableRef,
      details: computed,
    });
  }

  /** Updates a withdrawal as soon as the server reports its result. */
  subscribe(): Disposer {
    return listenToServerEvent(this.root, "withdrawal_complete", (transaction) => {
      if (!transaction) {
        void this.load();
      } else if (transaction.id === this._id) {
        runInAction(() => {
          this._transaction = toAggregationDetailedItem(transaction);
        });
      }
    });
  }

  /** `undefined` until the transaction and the currencies have been loaded. */
  get details(): TransactionDetails | undefined {
    const { blockchainNetworksRepositoryState, currencyStore } = this.root;
    return this._transaction && currencyStore.getCryptoCurrencies()
      ? prepareTransaction(
          this._transaction,
          (code) => currencyStore.getCryptoCurrency(code),
          blockchainNetworksRepositoryState.blockchainNetworkByWalletNetwork,
        )
      : undefined;
  }

  /** Whether the server has rejected the request for this transaction, as it does if the id is unknown. */
  get isMissing(): boolean {
    return this._isMissing;
  }

  readonly load = async (signal?: AbortSignal): Promise<void> => {
    this.loadFailureFlag.clear();
    const { currencyStore, walletStore, walletTransactionsRequestHelper } = this.root;
    const currencies = currencyStore.refreshCryptoCurrencies({ signal });
    const wallets = await walletStore.refreshWallets({ signal });
    const found = wallets.success
      ? await walletTransactionsRequestHelper.getTransactionById(
          new Set(wallets.right.map(({ id }) => id)),
          this._id,
          { signal },
        )
      : wallets;
    const results = [found, await currencies];
    if (signal?.aborted) {
      return;
    }
    runInAction(() => {
      if (found.success) {
        this._transaction = found.right;
      } else {
        // The transaction may still exist if the wallets couldn't be loaded, or if the request for it got no answer.
        this._isMissing = wallets.success && found.left.kind === GENERAL_JSON_RPC_ERROR;
      }
    });
    this.loadFailureFlag.follow(...results);
  };
}
