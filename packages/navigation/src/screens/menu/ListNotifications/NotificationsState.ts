import type { JsonRpcParams, LogItem } from "api";
import type { JsonRpcCaller } from "common";
import { pickText, TimeoutFlag, type UserPreferenceStateImpl } from "core";
import { computed, makeObservable, observableRef, runInAction } from "mobx";

export enum NotificationGroup {
  Auth,
  Wallet,
  Settings,
  Transactions,
}

export interface NotificationItem {
  id: string;
  title: string;
  body: string;
  createdAt: string;
  /** Nothing for one that only the server knows. */
  group?: NotificationGroup;
  /** Counts as read when left out. The server keeps no account of it. */
  isRead?: boolean;
}

const GROUPS: Readonly<Record<LogItem["group_id"], NotificationGroup>> = {
  auth: NotificationGroup.Auth,
  settings: NotificationGroup.Settings,
  transactions: NotificationGroup.Transactions,
};

interface Page {
  items: LogItem[];
  /** Of those that the server has from the first one on. */
  total: number;
}

const REQUEST: JsonRpcParams<"logs.find"> = { limit: 20, order_by: ["-timestamp"] };

/** What happened to the account, newest first. Loads one page at a time. */
export class NotificationsState {
  private _page?: Page;
  private _isRefreshing = false;
  readonly timeoutFlag = new TimeoutFlag(() => true);

  constructor(
    private readonly root: {
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
      readonly userPreferenceState: Pick<UserPreferenceStateImpl, "languageCode">;
    },
  ) {
    makeObservable<this, "_page" | "_isRefreshing" | "_items">(this, {
      _page: observableRef,
      _isRefreshing: observableRef,
      _items: computed,
    });
  }

  readonly getIsRefreshing = (): boolean => this._isRefreshing;

  /** Nothing until the first page is there. */
  readonly getNotificationItems = (): NotificationItem[] | undefined => this._items;

  /** Starts again with the newest. */
  readonly refresh = async (): Promise<void> => {
    await this._load(REQUEST, (first) => first);
  };

  /** Gives false as long as the next page is not there. */
  readonly onEndReached = async (): Promise<boolean> => {
    const page = this._page;
    const last = page?.items.at(-1);
    return page && last && page.items.length < page.total
      ? this._load({ ...REQUEST, to_datetime: last.timestamp }, (next) => append(page, next))
      : true;
  };

  private async _load(params: JsonRpcParams<"logs.find">, read: (answer: Page) => Page): Promise<boolean> {
    if (this._isRefreshing) {
      return false;
    }
    runInAction(() => {
      this._isRefreshing = true;
    });
    this.timeoutFlag.clear();
    const answer = await this.root.tovrinWalletJsonRpcClient.call("logs.find", params);
    runInAction(() => {
      this._isRefreshing = false;
      if (answer.success) {
        this._page = read(answer.right);
      }
    });
    // What is there is enough.
    if (!this._page) {
      this.timeoutFlag.follow(answer);
    }
    return answer.success;
  }

  private get _items(): NotificationItem[] | undefined {
    const { languageCode } = this.root.userPreferenceState;
    return this._page?.items.map(({ id, title_i18n, body_i18n, timestamp, group_id }) => ({
      id,
      title: pickText(title_i18n, languageCode),
      body: pickText(body_i18n, languageCode),
      createdAt: timestamp,
      group: GROUPS[group_id],
    }));
  }
}

/** The server may begin a page with records of the one before. */
function append(page: Page, next: Page): Page {
  const known = new Set(page.items.map(({ id }) => id));
  const added = next.items.filter(({ id }) => !known.has(id));
  const items = [...page.items, ...added];
  const repeated = next.items.length - added.length;
  // Without anything new the same page would be asked for again and again.
  return { items, total: added.length > 0 ? page.items.length + next.total - repeated : items.length };
}
