import {
  batchDisposers,
  type CurrencyStoreImpl,
  type Disposer,
  type Either,
  increment,
  listenToServerEvent,
  type ServerNotificationSource,
  success,
  type TimeImpl,
  type WalletStoreService,
} from "common";
import {
  type AggregationItem,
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

const createListKey = increment();

/** The transactions that match a filter, newest first. More pages load as the user scrolls down. */
export class HistoryState {
  /**
   * The index of the row at the top edge of the list. The fraction is the part of that row that is scrolled out of
   * view.
   */
  scrollPosition = 0;
  readonly listKey = createListKey();
  private _page?: TransactionsPage = undefined;
  private _isRefreshing = false;
  private _isLoading = false;
  readonly loadFailureFlag = new LoadFailureFlag(() => !this._page);
  /** Cancels the latest load when another one starts, or when the list is no longer shown. */
  private _latestLoad = new AbortController();

  /**
   * `_earlierItems` are the rows of the previous filter. They stay until the first load for this filter has succeeded
   * or failed.
   */
  constructor(
    private readonly root: {
      readonly currencyStore: Pick<CurrencyStoreImpl, "refreshCryptoCurrencies">;
      readonly time: TimeImpl;
      readonly tovrinWalletJsonRpcServer: ServerNotificationSource;
      readonly walletStore: Pick<WalletStoreService, "getWallets" | "refreshWallets">;
      readonly walletTransactionsRequestHelper: Pick<WalletTransactionsRequestHelperImpl, "getNext">;
    },
    readonly filter: HistoryFilter,
    private _earlierItems?: AggregationItem[],
  ) {
    makeObservable<this, "_page" | "_earlierItems" | "_isRefreshing" | "_isLoading">(this, {
      _page: observableRef,
      _earlierItems: observableRef,
      _isRefreshing: observableRef,
      _isLoading: observableRef,
    });
  }

  /** Keeps the list up to date until the returned function is called. After that, `subscribe` can be called again. */
  subscribe(): Disposer {
    const reload = () => void this._reload();
    return batchDisposers(
      listenToServerEvent(this.root, "wallet_balance_update", reload),
      listenToServerEvent(this.root, "withdrawal_complete", reload),
      () => this._latestLoad.abort(),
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

  readonly getIsLoading = (): boolean => this._isLoading;

  /** Brings the list up to date without changing the scroll position. */
  readonly load = async (): Promise<void> => {
    const { currencyStore, walletStore } = this.root;
    this.loadFailureFlag.clear();
    this.loadFailureFlag.follow(
      ...(await Promise.all([
        currencyStore.refreshCryptoCurrencies(),
        walletStore.refreshWallets(),
        this._reload(),
      ])),
    );
  };

  /** Starts over with the newest transactions. */
  readonly refresh = async (): Promise<void> => {
    this.loadFailureFlag.clear();
    runInAction(() => {
      this._isRefreshing = true;
    });
    this.loadFailureFlag.follow(await this._load({ limit: PAGE_SIZE }));
    runInAction(() => {
      this._isRefreshing = false;
    });
  };

  /** Loads the next page, if there is one. Returns `false` if it has to be called again. */
  readonly onEndReached = async (): Promise<boolean> => {
    const page = this._page;
    const lastCreatedAt = page?.items.at(-1)?.createdAt;
    if (!lastCreatedAt || !this.getHasMore()) {
      return true;
    }
    return !this._isLoading && (await this._load({ limit: PAGE_SIZE, lastCreatedAt }, page)).success;
  };

  /** Loads as many transactions as the list shows, so that it doesn't get shorter. */
  private _reload(): Promise<Either<TransactionsPage>> {
    const shown = new Set(this._page?.items.map(({ id }) => id)).size;
    return this._load({ limit: Math.min(Math.max(shown, PAGE_SIZE), MAX_RELOAD_SIZE) });
  }

  /** Replaces the list, or adds to it if `previous` is the page before this range. */
  private async _load(
    range: TransactionsRange,
    previous?: TransactionsPage,
  ): Promise<Either<TransactionsPage>> {
    this._latestLoad.abort();
    const load = new AbortController();
    this._latestLoad = load;
    runInAction(() => {
      this._isLoading = true;
    });
    const answer = await this._request(range, load.signal);
    if (load === this._latestLoad) {
      runInAction(() => {
        this._isLoading = false;
        this._earlierItems = undefined;
        if (answer.success) {
          this._page = previous ? append(previous, answer.right) : answer.right;
        }
      });
    }
    return answer;
  }

  private async _request(range: TransactionsRange, signal: AbortSignal): Promise<Either<TransactionsPage>> {
    const { walletId, from, to, transactionFilterKind: kind, ...others } = this.filter;
    others satisfies AllFiltersUsed;
    const { time, walletStore, walletTransactionsRequestHelper } = this.root;
    const known = walletStore.getWallets();
    const wallets = walletId || known ? success(known ?? []) : await walletStore.refreshWallets({ signal });
    return wallets.success
      ? walletTransactionsRequestHelper.getNext(
          new Set(walletId ? [walletId] : wallets.right.map(({ id }) => id)),
          kind && getTypeFromTransactionFilter(kind),
          kind && getDirectionFromTransactionFilter(kind),
          { from, to: getEndOfDay(to, time.now()), ...range },
          { signal },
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
