import type { JsonRpcParams, SessionRecord } from "api";
import type { JsonRpcCaller } from "common";
import { fromSession, type SessionListItem } from "core";
import { computed, makeObservable, observableRef, runInAction } from "mobx";

const METHOD = "sessions.history.pagination";
const FIRST_PAGE: JsonRpcParams<typeof METHOD> = { limit: 50 };
const NEXT_PAGE: JsonRpcParams<typeof METHOD> = { limit: 20 };

/** The account's sign-ins, newest first. Further pages are loaded as the user scrolls. */
export class SessionHistoryBindingState {
  private _sessions?: SessionRecord[] = undefined;
  /**
   * The `total` of the last loaded page, which counts the sign-ins on that page and on all later pages. Once it's 0,
   * there is nothing left to load.
   */
  private _total = 0;
  private _isPending = false;

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable<this, "_sessions">(this, { _sessions: observableRef, sessionHistory: computed });
  }

  /** `undefined` until the first page has been loaded. */
  get sessionHistory(): SessionListItem[] | undefined {
    return this._sessions?.map(fromSession);
  }

  /** Starts over with the newest sign-ins. If this fails, the list stays as it is. */
  readonly refresh = async (): Promise<void> => {
    await this._load(FIRST_PAGE);
  };

  /** Loads the next page, if there is one. Returns `false` if this fails, or if the list is already loading. */
  readonly onEndReached = async (): Promise<boolean> => {
    const { _sessions: sessions = [] } = this;
    const last = sessions.at(-1);
    return last && this._total > 0 ? this._load({ ...NEXT_PAGE, last_ts: last.created_at }, sessions) : true;
  };

  private async _load(
    params: JsonRpcParams<typeof METHOD>,
    newerSessions: SessionRecord[] = [],
  ): Promise<boolean> {
    if (this._isPending) {
      return false;
    }
    this._isPending = true;
    const page = await this.root.tovrinWalletJsonRpcClient.call(METHOD, params);
    this._isPending = false;
    if (page.success) {
      this._total = page.right.total;
      runInAction(() => {
        this._sessions = [...newerSessions, ...page.right.items];
      });
    }
    return page.success;
  }
}
