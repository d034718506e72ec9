import type { JsonRpcParams, LogItem, OpaqueId } from "api";
import type { JsonRpcCaller } from "common";
import { getLocalizedText, type UserPreferenceStateImpl } from "core";
import { computed, makeObservable, observableRef, runInAction } from "mobx";

export enum NotificationGroup {
  Auth,
  Wallet,
  Settings,
  Transactions,
}

export interface NotificationItem {
  id: OpaqueId;
  title: string;
  body: string;
  createdAt: string;
  /** `undefined` if the app doesn't know the group that the server has sent. */
  group?: NotificationGroup;
  /** Defaults to `true`, because the server doesn't keep track of which notifications the user has read. */
  isRead?: boolean;
}

const GROUPS: Readonly<Record<LogItem["group_id"], NotificationGroup>> = {
  auth: NotificationGroup.Auth,
  settings: NotificationGroup.Settings,
  transactions: NotificationGroup.Transactions,
};

interface Page {
  items: LogItem[];
  /** The number of notifications on the server, from the first one in `items` to the oldest. */
  total: number;
}

const REQUEST: JsonRpcParams<"logs.find"> = { limit: 20, order_by: ["-timestamp"] };

/** The notifications about the account, newest first. They are loaded one page at a time. */
export class NotificationsState {
  private _page?: Page;
  private _isRefreshing = false;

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

  /** Returns `undefined` until the first page has been loaded. */
  readonly getNotificationItems = (): NotificationItem[] | undefined => this._items;

  /**
   * Starts over with the newest notifications, or keeps the earlier ones if loading fails. Returns `false` if no load
   * has succeeded yet.
   */
  readonly refresh = async (): Promise<boolean> => {
    await this._load(REQUEST, (first) => first);
    return this._page !== undefined;
  };

  /**
   * Loads the next page, if there is one. Resolves with `false` if this fails, or if the notifications are already
   * loading.
   */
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
    const answer = await this.root.tovrinWalletJsonRpcClient.call("logs.find", params);
    runInAction(() => {
      this._isRefreshing = false;
      if (answer.success) {
        this._page = read(answer.right);
      }
    });
    return answer.success;
  }

  private get _items(): NotificationItem[] | undefined {
    const { languageCode } = this.root.userPreferenceState;
    return this._page?.items.map(({ id, title_i18n, body_i18n, timestamp, group_id }) => ({
      id,
      title: getLocalizedText(title_i18n, languageCode),
      body: getLocalizedText(body_i18n, languageCode),
      createdAt: timestamp,
      group: GROUPS[group_id],
    }));
  }
}

/**
 * Appends a page. Skips notifications that the previous page already contained, because the new page may start with
 * them.
 */
function append(page: Page, next: Page): Page {
  const known = new Set(page.items.map(({ id }) => id));
  const added = next.items.filter(({ id }) => !known.has(id));
  const items = [...page.items, ...added];
  const repeated = next.items.length - added.length;
  // Stop if there is nothing new. Otherwise, the list would request the same page endlessly.
  return { items, total: added.length > 0 ? page.items.length + next.total - repeated : items.length };
}
