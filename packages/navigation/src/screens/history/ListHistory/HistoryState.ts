import {
  batchDisposers,
  CoalescingReloader,
  type CurrencyStoreImpl,
  type Disposer,
  type Either,
  fromISODateString,
  increment,
  listenToServerEvent,
  type ServerNotificationSource,
  success,
  type TimeImpl,
  type WalletStoreService,
} from "common";
import {
  type AggregationDetailedItem,
  type AggregationItem,
  AggregationItemStatus,
  getDirectionFromTransactionFilter,
  getTypeFromTransactionFilter,
  LoadFailureFlag,
  type TransactionsPage,
  type TransactionsRange,
  toAggregationDetailedItem,
  type WalletTransactionsRequestHelperImpl,
} from "core";
import { action, compareShallow, makeObservable, observableRef, reaction, runInAction } from "mobx";
import { type AllFiltersUsed, getEndOfDay, type HistoryFilter } from "../historyFilter";

/** The number of transactions on a page. An exchange between two wallets counts as one, but has two rows. */
const PAGE_SIZE = 20;
const UNFINISHED: ReadonlySet<AggregationItemStatus> = new Set([
  AggregationItemStatus.Created,
  AggregationItemStatus.Pending,
]);

const createListKey = increment();

/** The transactions that match a filter, newest first. More pages load as the user scrolls down. */
export class HistoryState {
  /**
   * The index of the row at the top edge of the list. The fraction is the part of that row that is scrolled out of
   * view.
   */
  scrollPosition = 0;
  /** Changes each time the list starts over at the top. */
  listKey = createListKey();

  private _page?: TransactionsPage = undefined;
  private _isRefreshing = false;
  private _isExtending = false;
  private _isInterrupted = false;
  readonly loadFailureFlag = new LoadFailureFlag(() => !this._page);
  /** Cancels the loads in progress when the list starts over or is no longer shown. */
  private _ending = new AbortController();
  private readonly _repeater = new CoalescingReloader(() => void this._update());

  /**
   * `_earlierItems` are the rows of the previous filter. They stay until the first load for this filter has succeeded
   * or failed.
   */
  constructor(
    private readonly root: {
      readonly currencyStore: Pick<CurrencyStoreImpl, "refreshCryptoCurrencies">;
      readonly time: TimeImpl;
      readonly tovrinWalletJsonRpcServer: ServerNotificationSource;
      readonly walletStore: Pick<WalletStoreService, "getWallets" | "isLoaded" | "refreshWallets">;
      readonly walletTransactionsRequestHelper: Pick<
        WalletTransactionsRequestHelperImpl,
        "getNext" | "getTransactionById"
      >;
    },
    readonly filter: HistoryFilter,
    private _earlierItems?: AggregationItem[],
  ) {
    makeObservable<
      this,
      "_page" | "_earlierItems" | "_isRefreshing" | "_isExtending" | "_isInterrupted" | "_replace"
    >(this, {
      listKey: observableRef,
      _page: observableRef,
      _earlierItems: observableRef,
      _isRefreshing: observableRef,
      _isExtending: observableRef,
      _isInterrupted: observableRef,
      _replace: action,
    });
  }

  /** Keeps the list up to date until the returned function is called. After that, `subscribe` can be called again. */
  subscribe(): Disposer {
    this._restart();
    return batchDisposers(
      listenToServerEvent(this.root, "wallet_balance_update", () => this._repeater.repeat()),
      listenToServerEvent(this.root, "withdrawal_complete", (transaction) => {
        if (transaction) {
          this._replace(toAggregationDetailedItem(transaction));
        } else {
          void this._updateUnfinished();
        }
        this._repeater.repeat();
      }),
      reaction(
        () => this.root.walletStore.getWallets()?.map(({ id }) => id),
        (ids, earlier) => ids && earlier && this._repeater.repeat(),
        { equals: compareShallow },
      ),
      () => this._ending.abort(),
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

  /** Whether the next page failed to load. */
  readonly getIsInterrupted = (): boolean => this._isInterrupted;

  /** Brings the list up to date without changing the scroll position. */
  readonly load = async (): Promise<void> => {
    this.loadFailureFlag.clear();
    if (this._isInterrupted) {
      void this.onEndReached();
    }
    void this._updateUnfinished();
    const { currencyStore, walletStore } = this.root;
    this.loadFailureFlag.follow(
      ...(await Promise.all([
        currencyStore.refreshCryptoCurrencies(),
        walletStore.isLoaded() || this.filter.walletId ? walletStore.refreshWallets() : success(),
        this._update(),
      ])),
    );
  };

  /** Starts over with the newest transactions. */
  readonly refresh = async (): Promise<void> => {
    const { signal } = this._restart();
    this.loadFailureFlag.clear();
    runInAction(() => {
      this._isRefreshing = true;
    });
    const first = await this._repeater.run(() => this._start());
    if (signal.aborted) {
      return;
    }
    runInAction(() => {
      this._isRefreshing = false;
    });
    this.loadFailureFlag.follow(first);
    if (!first.success) {
      // Load the next page now. `onEndReached` does nothing during a refresh, but the user may have reached the end of
      // the list in that time.
      void this.onEndReached();
    }
  };

  readonly onEndReached = async (): Promise<void> => {
    const page = this._page;
    // Don't load the next page during a refresh. It would continue the old list instead of the refreshed one.
    if (!page?.items.length || !this.getHasMore() || this._isExtending || this._isRefreshing) {
      return;
    }
    const { signal } = this._ending;
    runInAction(() => {
      this._isExtending = true;
      this._isInterrupted = false;
    });
    const next = await this._loadAfter(page);
    if (signal.aborted) {
      return;
    }
    runInAction(() => {
      this._isExtending = false;
      this._isInterrupted = !next.success;
      if (next.success && this._page) {
        this._page = append(this._page, next.right);
      }
    });
  };

  private _restart(): AbortController {
    this._ending.abort();
    this._ending = new AbortController();
    runInAction(() => {
      this._isExtending = false;
      this._isRefreshing = false;
    });
    return this._ending;
  }

  private async _start(): Promise<Either<TransactionsPage>> {
    const { signal } = this._ending;
    const first = await this._request({ limit: PAGE_SIZE });
    if (!signal.aborted) {
      runInAction(() => {
        this._earlierItems = undefined;
        if (first.success) {
          this._page = first.right;
          this.scrollPosition = 0;
          this.listKey = createListKey();
        }
      });
    }
    return first;
  }

  /** Reloads the newest page, including any transactions that have been added since the last load. */
  private _update(): Promise<Either<TransactionsPage>> {
    return this._repeater.run(async () => {
      const latest = this._page?.items[0];
      if (!latest) {
        return this._start();
      }
      const { signal } = this._ending;
      const newest = await this._loadNewest(latest);
      if (newest.success && !signal.aborted) {
        runInAction(() => {
          this._page = this._page ? replaceNewest(this._page, newest.right) : newest.right;
        });
      }
      return newest;
    });
  }

  /** Loads the newest transactions, page by page, until they include some that are older than `latest`. */
  private async _loadNewest(latest: AggregationItem): Promise<Either<TransactionsPage>> {
    let newest = await this._request({ limit: PAGE_SIZE });
    while (newest.success && newest.right.remainingItems > 0 && !endsBefore(newest.right, latest)) {
      const next = await this._loadAfter(newest.right);
      newest = next.success ? success(append(newest.right, next.right)) : next;
    }
    return newest;
  }

  /** Loads the page after these rows. It may repeat some of them. */
  private async _loadAfter({ items, remainingItems }: TransactionsPage): Promise<Either<TransactionsPage>> {
    const lastCreatedAt = items.at(-1)?.createdAt;
    const next = await this._request({ limit: PAGE_SIZE, lastCreatedAt });
    const earlierStart = items.findLast(({ createdAt }) => createdAt !== lastCreatedAt)?.createdAt;
    // If transactions are missing, they have the same time as the last row. Start at an earlier row to get them, too.
    return next.success && earlierStart !== undefined && countFromHere(next.right) < remainingItems
      ? this._request({ limit: PAGE_SIZE, lastCreatedAt: earlierStart })
      : next;
  }

  /**
   * Updates the unfinished transactions on older pages. Withdrawals may have completed while the user was away, and the
   * server doesn't report that again. `_update` takes care of the newest page.
   */
  private async _updateUnfinished(): Promise<void> {
    const { signal } = this._ending;
    const unfinished = this._page?.items.slice(PAGE_SIZE).filter(({ status }) => UNFINISHED.has(status));
    for (const { id } of unfinished ?? []) {
      const found = await this.root.walletTransactionsRequestHelper.getTransactionById(new Set(), id, {
        signal,
      });
      if (signal.aborted) {
        return;
      }
      if (found.success) {
        this._replace(found.right);
      }
    }
  }

  /** Updates the status and details of a transaction, no matter how far down the list it is. */
  private _replace({ id, status, info, front_info }: AggregationDetailedItem): void {
    const { items = [], remainingItems = 0 } = this._page ?? {};
    if (items.some((item) => item.id === id)) {
      this._page = {
        items: items.map((item) => (item.id === id ? { ...item, status, info, front_info } : item)),
        remainingItems,
      };
    }
  }

  private async _request(range: TransactionsRange): Promise<Either<TransactionsPage>> {
    const { signal } = this._ending;
    const { walletId, from, to, transactionFilterKind: kind, ...others } = this.filter;
    others satisfies AllFiltersUsed;
    const walletIds = walletId ? success([walletId]) : await this._getWalletIds(signal);
    return walletIds.success
      ? this.root.walletTransactionsRequestHelper.getNext(
          new Set(walletIds.right),
          kind && getTypeFromTransactionFilter(kind),
          kind && getDirectionFromTransactionFilter(kind),
          { from, to: getEndOfDay(to, this.root.time.now()), ...range },
          { signal },
        )
      : walletIds;
  }

  /**
   * Returns the ids of the user's wallets. Doesn't wait for the server if the wallets are already known, because the
   * history reloads when they change.
   */
  private async _getWalletIds(signal: AbortSignal): Promise<Either<string[]>> {
    const { walletStore } = this.root;
    const known = walletStore.getWallets();
    const wallets = known ? success(known) : await walletStore.refreshWallets({ signal });
    return wallets.success ? success(wallets.right.map(({ id }) => id)) : wallets;
  }
}

/** Returns the number of transactions on this page and all later ones. */
function countFromHere({ items, remainingItems }: TransactionsPage): number {
  return new Set(items.map(({ id }) => id)).size + remainingItems;
}

/** Whether the last row is older than this one. */
function endsBefore({ items }: TransactionsPage, { createdAt }: AggregationItem): boolean {
  const last = items.at(-1);
  return !last || fromISODateString(last.createdAt) < fromISODateString(createdAt);
}

/** Adds the next page to the list. A page without any new rows is the end of the list. */
function append(list: TransactionsPage, { items, remainingItems }: TransactionsPage): TransactionsPage {
  const added = withoutRowsOf(list, items);
  return { items: [...list.items, ...added], remainingItems: added.length > 0 ? remainingItems : 0 };
}

/** Replaces the newest rows of the list, and keeps the older ones. */
function replaceNewest(list: TransactionsPage, newest: TransactionsPage): TransactionsPage {
  const older = withoutRowsOf(newest, list.items).filter((item) => !endsBefore(newest, item));
  return older.length > 0
    ? { items: [...newest.items, ...older], remainingItems: list.remainingItems }
    : newest;
}

function withoutRowsOf(list: TransactionsPage, items: AggregationItem[]): AggregationItem[] {
  const ids = new Set(list.items.map(({ id }) => id));
  return items.filter(({ id }) => !ids.has(id));
}
