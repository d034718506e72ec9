import {
  batchDisposers,
  type CurrencyStoreImpl,
  type Disposer,
  type Either,
  listenToServerEvent,
  type ServerNotificationSource,
  StaleAnswerFilter,
  success,
  type TimeImpl,
  type WalletStoreService,
} from "common";
import {
  type AggregationItem,
  type AppStateHelperService,
  getDirectionFromTransactionFilter,
  getTypeFromTransactionFilter,
  LoadFailureFlag,
  type TransactionsPage,
  type TransactionsRange,
  type WalletTransactionsRequestHelperImpl,
} from "core";
import { makeObservable, observableRef, runInAction } from "mobx";
import { type AllFiltersUsed, getEndOfDay, type HistoryFilter } from "../historyFilter";

/** The number of transactions on a page. An exchange between two wallets counts as one, but has two rows. */
const PAGE_SIZE = 20;
const MAX_RELOAD_SIZE = 100;

/** The transactions that match a filter, newest first. More pages load as the user scrolls down. */
export class HistoryState {
  /**
   * The index of the row at the top edge of the list. The fraction is the part of that row that is scrolled out of
   * view.
   */
  scrollPosition = 0;
  private _page?: TransactionsPage = undefined;
  private _isRefreshing = false;
  private _isExtending = false;
  private readonly _reloads = new StaleAnswerFilter();
  readonly loadFailureFlag = new LoadFailureFlag(() => !this._page);

  /**
   * `_earlierItems` are the rows of the previous filter. They stay until the first load for this filter has succeeded
   * or failed.
   */
  constructor(
    private readonly root: {
      readonly appStateHelper: Pick<AppStateHelperService, "waitUntilReady">;
      readonly currencyStore: Pick<CurrencyStoreImpl, "refreshCryptoCurrencies">;
      readonly time: TimeImpl;
      readonly tovrinWalletJsonRpcServer: ServerNotificationSource;
      readonly walletStore: Pick<WalletStoreService, "getWallets" | "refreshWallets">;
      readonly walletTransactionsRequestHelper: Pick<WalletTransactionsRequestHelperImpl, "getNext">;
    },
    readonly filter: HistoryFilter,
    private _earlierItems?: AggregationItem[],
  ) {
    makeObservable<this, "_page" | "_earlierItems" | "_isRefreshing" | "_isExtending">(this, {
      _page: observableRef,
      _earlierItems: observableRef,
      _isRefreshing: observableRef,
      _isExtending: observableRef,
    });
  }

  /** Keeps the list up to date until the returned function is called. After that, `subscribe` can be called again. */
  subscribe(): Disposer {
    const reload = () => void this._reload();
    return batchDisposers(
      listenToServerEvent(this.root, "wallet_balance_update", reload),
      listenToServerEvent(this.root, "withdrawal_complete", reload),
    );
  }

  /**
   * The rows to show. Until this filter's transactions have been loaded, these are the rows of the previous filter, or
   * `undefined` if there are none.
   */
  readonly getHistoryItems = (): AggregationItem[] | undefined =>
    // Ignore an empty list of the previous filter, because there may be transactions that match the new one.
    this._page?.items ?? (this._earlierItems?.length ? this._earlierItems : undefined);

  /** Whether the rows still belong to the previous filter. */
  readonly getIsOutdated = (): boolean => !this._page && this.getHistoryItems() !== undefined;

  /** Whether to show the refresh indicator. Only loads that the user has started show it, because it moves the list. */
  readonly getIsRefreshing = (): boolean => this._isRefreshing || this.getIsOutdated();

  readonly getHasMore = (): boolean => this._page !== undefined && this._page.remainingItems > 0;

  /** Whether the next page is loading. */
  readonly getIsExtending = (): boolean => this._isExtending;

  /** Brings the list up to date without moving the rows that the user is looking at. */
  readonly load = async (): Promise<void> => {
    const { currencyStore, walletStore } = this.root;
    this.loadFailureFlag.clear();
    const currencies = currencyStore.refreshCryptoCurrencies();
    // Load the wallets first, because the request for the history lists them. The user may have added one on another
    // device.
    const wallets = await walletStore.refreshWallets();
    this.loadFailureFlag.follow(wallets, ...(await Promise.all([currencies, this._reload()])));
  };

  /** Call this when the user pulls the list down. */
  readonly refresh = async (): Promise<void> => {
    runInAction(() => {
      this._isRefreshing = true;
    });
    await this.load();
    runInAction(() => {
      this._isRefreshing = false;
    });
  };

  /** Loads the next page, if there is one. Returns `false` if the list has to try again. */
  readonly onEndReached = async (): Promise<boolean> => {
    const last = this._page?.items.at(-1);
    if (!last || !this.getHasMore()) {
      return true;
    }
    if (this._isExtending) {
      return false;
    }
    runInAction(() => {
      this._isExtending = true;
    });
    // Wait for the connection instead of letting the request fail, because the list would only try again after a while.
    await this.root.appStateHelper.waitUntilReady();
    const next = await this._request({ limit: PAGE_SIZE, lastCreatedAt: last.createdAt });
    return runInAction(() => {
      this._isExtending = false;
      // Ignore the page if a reload has replaced the whole list in the meantime.
      if (!next.success || this._page?.items.at(-1)?.id !== last.id) {
        return false;
      }
      this._page = append(this._page, next.right);
      return true;
    });
  };

  /**
   * Updates the rows, and adds new transactions above them. If the list is longer than `MAX_RELOAD_SIZE`, the oldest
   * rows stay as they are.
   */
  private async _reload(): Promise<Either<TransactionsPage>> {
    const shown = new Set(this._page?.items.map(({ id }) => id)).size;
    const accept = this._reloads.start();
    const newest = await this._request({ limit: Math.min(Math.max(shown, PAGE_SIZE), MAX_RELOAD_SIZE) });
    runInAction(() => {
      this._earlierItems = undefined;
      if (newest.success && accept()) {
        this._page = this._page ? replaceNewest(this._page, newest.right) : newest.right;
      }
    });
    return newest;
  }

  private async _request(range: TransactionsRange): Promise<Either<TransactionsPage>> {
    const { walletId, from, to, transactionFilterKind: kind, ...others } = this.filter;
    others satisfies AllFiltersUsed;
    const { time, walletStore, walletTransactionsRequestHelper } = this.root;
    const known = walletStore.getWallets();
    const wallets = walletId || known ? success(known ?? []) : await walletStore.refreshWallets();
    return wallets.success
      ? walletTransactionsRequestHelper.getNext(
          new Set(walletId ? [walletId] : wallets.right.map(({ id }) => id)),
          kind && getTypeFromTransactionFilter(kind),
          kind && getDirectionFromTransactionFilter(kind),
          { from, to: getEndOfDay(to, time.now()), ...range },
        )
      : wallets;
  }
}

/** Adds the next page to the list, which may repeat some rows. A page without any new rows is the end of the list. */
function append(list: TransactionsPage, { items, remainingItems }: TransactionsPage): TransactionsPage {
  const ids = new Set(list.items.map(({ id }) => id));
  const added = items.filter(({ id }) => !ids.has(id));
  return { items: [...list.items, ...added], remainingItems: added.length > 0 ? remainingItems : 0 };
}

/**
 * Replaces the newest rows of the list and keeps the older ones below them. If the list has no row in common with
 * `newest`, transactions may be missing in between, so only the rows of `newest` remain.
 */
function replaceNewest(list: TransactionsPage, newest: TransactionsPage): TransactionsPage {
  const ids = new Set(newest.items.map(({ id }) => id));
  const lastReplaced = list.items.findLastIndex(({ id }) => ids.has(id));
  const older = lastReplaced < 0 ? [] : list.items.slice(lastReplaced + 1);
  return older.length > 0
    ? { items: [...newest.items, ...older], remainingItems: list.remainingItems }
    : newest;
}
