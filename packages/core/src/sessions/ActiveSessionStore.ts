import type { OpaqueId, SessionRecord } from "api";
import {
  type ErrorObject,
  type ErrorParserImpl,
  type FlashMessageImpl,
  type JsonRpcCaller,
  parseTimeOrZero,
  StaleAnswerFilter,
} from "common";
import { actionBound, computed, makeObservable, observableRef, runInAction } from "mobx";
import { showError } from "../errors";
import type { LogProviderService } from "../log";
import { fromSession, type SessionListItem } from "./sessionFormatting";

/** The devices and browsers on which the account is signed in. */
export class ActiveSessionStoreImpl {
  sessions?: SessionRecord[];
  private readonly _loads = new StaleAnswerFilter();

  constructor(
    private readonly root: {
      readonly criticalErrorState: { readonly latest: ErrorObject | undefined };
      readonly errorParser: Pick<ErrorParserImpl, "describe">;
      readonly flashMessage: Pick<FlashMessageImpl, "showMessage">;
      readonly log: Pick<LogProviderService, "write">;
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {
    makeObservable(this, {
      sessions: observableRef,
      current: computed,
      other: computed,
      refresh: actionBound,
      delete: actionBound,
      reset: actionBound,
    });
  }

  get current(): SessionListItem | undefined {
    const record = this.sessions?.find((session) => session.is_current_session);
    return record && fromSession(record);
  }

  /** All sessions except the current one, newest first. */
  get other(): SessionListItem[] | undefined {
    return this.sessions
      ?.filter((session) => !session.is_current_session)
      .map(fromSession)
      .sort((a, b) => parseTimeOrZero(b.time) - parseTimeOrZero(a.time));
  }

  getCurrentSession(): SessionListItem | undefined {
    return this.current;
  }

  getOtherSessions(): SessionListItem[] | undefined {
    return this.other;
  }

  /** If this fails, the list stays as it is. */
  async refresh(): Promise<void> {
    const accept = this._loads.start();
    const sessions = await this.root.tovrinWalletJsonRpcClient.call("sessions.list");
    if (sessions.success && accept()) {
      runInAction(() => {
        this.sessions = sessions.right;
      });
    }
  }

  /**
   * Removes a session from the list without waiting for the server to end it. Loads the list again after that, and
   * shows an error if the server couldn't end the session.
   */
  delete(sessionId: OpaqueId): void {
    // Lists that were requested earlier may still contain the session.
    this._loads.ignorePending();
    this.sessions = this.sessions?.filter(({ id }) => id !== sessionId);
    this.root.log.write({ body: `Delete specific session with id: ${sessionId}` });
    void this._end(sessionId);
  }

  reset(): void {
    this._loads.ignorePending();
    this.sessions = undefined;
  }

  private async _end(sessionId: OpaqueId): Promise<void> {
    const ended = await this.root.tovrinWalletJsonRpcClient.call("sessions.delete", {
      session_id: sessionId,
    });
    if (!this.sessions) {
      // The user has signed out in the meantime.
      return;
    }
    if (!ended.success) {
      showError(this.root, ended.left);
    }
    // A list that was requested before the session had ended may still have shown it.
    await this.refresh();
  }
}
