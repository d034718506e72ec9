import type { JsonRpcParams, SessionRecord } from "api";
import { type JsonRpcCaller, StaleAnswerFilter } from "common";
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
  private readonly _refreshes = new StaleAnswerFilter();

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable<this, "_sessions">(this, { _sessions: observableRef, sessionHistory: computed });
  }

  /** `undefined` until the first page has been loaded. */
  get sessionHistory(): SessionListItem[] | undefined {
    return this._sessions?.map(fromSession);
  }

  /** Starts over with the newest sign-ins. If this fails, the list stays as it is. */
  readonly refresh = async (): Promise<void> => {
    const accept = this._refreshes.start();
    const first = await this.root.tovrinWalletJsonRpcClient.call(METHOD, FIRST_PAGE);
    if (first.success && accept()) {
      this._show(first.right.items, first.right.total);
    }
  };

  /**
   * Loads the next page, if there is one. Returns `false` if the page is still loading or has failed to load. After a
   * failure, the next call tries again.
   */
  readonly onEndReached = async (): Promise<boolean> => {
    const { _sessions: sessions = [] } = this;
    const last = sessions.at(-1);
    if (this._isPending || !last || this._total === 0) {
      return !this._isPending;
    }
    this._isPending = true;
    const next = await this.root.tovrinWalletJsonRpcClient.call(METHOD, {
      ...NEXT_PAGE,
      last_ts: last.created_at,
    });
    // Ignore the page if the list has been refreshed in the meantime.
    if (sessions === this._sessions) {
      this._isPending = false;
      if (next.success) {
        this._show([...sessions, ...next.right.items], next.right.total);
      }
    }
    return next.success;
  };

  private _show(sessions: SessionRecord[], total: number): void {
    this._isPending = false;
    this._total = total;
    runInAction(() => {
      this._sessions = sessions;
    });
  }
}
