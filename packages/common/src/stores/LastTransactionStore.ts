/*
 * Holds the first transaction that the source returns for a set of wallets, and loads it again on
 * server events. `refreshLastTransaction` remembers its wallets so that an event can repeat the
 * load later. An event has an effect only after `subscribe`, while updates are active and once
 * wallets are known.
 */
import { action, makeObservable } from "mobx";
import {
  batchDisposers,
  CoalescingReloader,
  type Disposer,
  type Either,
  type LoadOptions,
  listenToServerEvent,
  type ServerNotificationSource,
  success,
} from "../basics";
import type { CallOptions } from "../connection";
import { load } from "./load";
import { ServerValue } from "./ServerValue";

interface TransactionSource<T> {
  getNext(
    walletIds: Set<string>,
    type: undefined,
    direction: undefined,
    range: { limit: number },
    options?: CallOptions,
  ): Promise<Either<{ items: T[] }>>;
}

export class LastTransactionStoreService<T> {
  private readonly _transaction = new ServerValue<T | null>();
  private _walletIds?: Set<string>;
  private _isUpdateActive = false;
  private readonly _repeater = new CoalescingReloader(() => this._update());

  constructor(
    private readonly root: {
      readonly walletTransactionsRequestHelper: TransactionSource<T>;
      readonly tovrinWalletJsonRpcServer: ServerNotificationSource;
    },
  ) {
    makeObservable(this, { reset: action });
  }

  subscribe(): Disposer {
    return batchDisposers(
      listenToServerEvent(this.root, "withdrawal_complete", () => this._repeater.repeat()),
      listenToServerEvent(this.root, "wallet_balance_update", () => this._repeater.repeat()),
    );
  }

  /** `undefined` until it has been loaded, `null` if there is none. */
  getLastTransaction(): T | null | undefined {
    return this._transaction.current;
  }

  refreshLastTransaction(walletIds: Set<string>, options?: LoadOptions): Promise<Either<T | null>> {
    this._walletIds = walletIds;
    return this._repeater.run(() =>
      load(
        async (callOptions) => {
          // Without wallets the result is `null` and no request is sent. It still passes through
          // `load`, so it replaces a transaction stored for earlier wallets.
          if (walletIds.size === 0) {
            return success(null);
          }
          const page = await this.root.walletTransactionsRequestHelper.getNext(
            walletIds,
            undefined,
            undefined,
            { limit: 1 },
            callOptions,
          );
          // An empty page becomes `null`, because `undefined` means "not loaded". A failed page is
          // returned unchanged, so `load` publishes nothing and the old transaction stays.
          return page.success ? success(page.right.items[0] ?? null) : page;
        },
        this._transaction.startLoad(),
        options,
      ),
    );
  }

  /** From now on, reloads the last transaction whenever a server event suggests that there is a new one. */
  activateTransactionsUpdate(): void {
    this._isUpdateActive = true;
  }

  deactivateTransactionsUpdate(): void {
    this._isUpdateActive = false;
  }

  reset(): void {
    // Without wallets, later events can't start a load. `_isUpdateActive` keeps its value, so
    // events work again after the next refresh.
    this._walletIds = undefined;
    this._transaction.reset();
  }

  private _update(): void {
    if (this._isUpdateActive && this._walletIds) {
      void this.refreshLastTransaction(this._walletIds);
    }
  }
}
