/*
 * Connects whenever the access token is fresh, the connection is closed and no attempt is running
 * or has been given up. `subscribe` wires up the triggers: reactions to observable state, the
 * window becoming active, a new configuration and the logout. They lead to `tryConnection` or
 * `giveUpConnection`, which drive the retry strategy and the socket together. A connection that
 * was lost right after it opened is replaced only after a pause.
 */
import {
  APP_WINDOW_ACTIVE,
  type AppWindowEvents,
  batchDisposers,
  type ConfigurationState,
  type ConnectionStateService,
  ConnectionStatus,
  type Disposer,
  type IntervalRetryStrategyImpl,
  RETRY_STRATEGY_CANCELED,
  RETRY_STRATEGY_GAVE_UP,
  RETRY_STRATEGY_IDLE,
  RETRY_STRATEGY_PENDING,
  type RouterImpl,
  type TimeImpl,
  type WebSocketConnectionTunnelImpl,
} from "common";
import { reaction, runInAction } from "mobx";
import { type AccountIdStoreService, LOG_OUT } from "../../auth/AccountIdStore";

/** Milliseconds. If a connection closes sooner, the server has probably rejected it. */
const MIN_CONNECTION_LIFETIME = 1000;
const PAUSE_AFTER_REFUSAL = 1000;

/** Decides when the app connects to the server and when it stops trying. */
export class ConnectionSpawnerService {
  /**
   * When the current or last connection opened. It's `undefined` before the first one and after
   * `giveUpConnection`, and then the next connection isn't delayed.
   */
  private _openedAt?: number;
  /**
   * Set only while a pause is running. It isn't observable, so no reaction notices its end, and
   * the timer itself has to call `_connectIfDue`.
   */
  private _pause?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly root: {
      readonly accountIdStore: Pick<AccountIdStoreService, "events">;
      readonly appWindow: { readonly updates: RouterImpl<AppWindowEvents> };
      readonly configuration: Pick<ConfigurationState, "current">;
      readonly connection: Pick<WebSocketConnectionTunnelImpl, "disconnect" | "status">;
      readonly connectionState: Pick<ConnectionStateService, "latestStatus">;
      readonly freshAccessTokenState: { readonly isFresh: boolean; readonly isStale: boolean };
      readonly retryStrategy: Pick<
        IntervalRetryStrategyImpl,
        "start" | "stop" | "revertPending" | "reset" | "latestStatus" | "latestResult"
      >;
      readonly time: TimeImpl;
    },
  ) {}

  subscribe(): Disposer {
    const {
      accountIdStore,
      appWindow,
      configuration,
      connection,
      connectionState,
      freshAccessTokenState,
      retryStrategy,
      time,
    } = this.root;
    return batchDisposers(
      accountIdStore.events.listen(LOG_OUT, () => this.disable()),
      appWindow.updates.listen(APP_WINDOW_ACTIVE, async () => {
        // Wait for this before reading `isFresh`, so that an attempt with a stale token is already
        // gone when the app decides whether to start a new one.
        await this._stopIfStale();
        if (freshAccessTokenState.isFresh && connectionState.latestStatus !== ConnectionStatus.Open) {
          // Start over, because timers stop in the background, and a socket that is still opening may be dead.
          runInAction(() => {
            // Both steps belong in one action. Otherwise the reactions could see the idle state
            // between them and start another attempt.
            retryStrategy.revertPending();
            this.enable();
          });
        }
      }),
      reaction(
        () => this._isConnectionDue,
        (isDue) => {
          if (isDue) {
            this._connectAfterLoss();
          }
        },
      ),
      reaction(
        () => configuration.current,
        () => void this._connectIfDue(),
      ),
      reaction(
        () => this._isAttemptStale,
        () => void this._stopIfStale(),
      ),
      reaction(
        () => this._hasGivenUp && freshAccessTokenState.isStale,
        (isOver) => {
          if (isOver) {
            // Forget the failure, so that the app connects again as soon as the user has entered the PIN.
            retryStrategy.reset();
          }
        },
      ),
      connection.status.listen(ConnectionStatus.Open, () => {
        this._openedAt = time.now();
      }),
      // The system may destroy the app's UI but keep its process. Disconnect, because the next UI opens a connection of
      // its own.
      () => this.disable(),
    );
  }

  async tryConnection(): Promise<void> {
    this._endPause();
    // Begins to close the old socket but doesn't wait yet, so that the retry strategy starts in
    // the same synchronous step. Callers that wrap this method in an action rely on that.
    const disconnected = this.root.connection.disconnect();
    this.root.retryStrategy.start();
    await disconnected;
  }

  async giveUpConnection(): Promise<void> {
    this._openedAt = undefined;
    this._endPause();
    this.root.retryStrategy.stop();
    await this.root.connection.disconnect();
  }

  enable(): void {
    void this.tryConnection();
  }

  disable(): void {
    void this.giveUpConnection();
  }

  /** Whether the latest attempts to connect have failed or were cancelled. */
  private get _hasGivenUp(): boolean {
    const { latestStatus, latestResult } = this.root.retryStrategy;
    return (
      latestStatus === RETRY_STRATEGY_IDLE &&
      (latestResult === RETRY_STRATEGY_GAVE_UP || latestResult === RETRY_STRATEGY_CANCELED)
    );
  }

  /**
   * Turns false once the attempts have been given up, which keeps the reaction from trying
   * forever. It can become true again after `reset`, which `subscribe` calls when the token goes
   * stale.
   */
  private get _isConnectionDue(): boolean {
    const { connectionState, freshAccessTokenState, retryStrategy } = this.root;
    return (
      freshAccessTokenState.isFresh &&
      connectionState.latestStatus === ConnectionStatus.Closed &&
      retryStrategy.latestStatus === RETRY_STRATEGY_IDLE &&
      !this._hasGivenUp
    );
  }

  private get _isAttemptStale(): boolean {
    const { freshAccessTokenState, retryStrategy } = this.root;
    return freshAccessTokenState.isStale && retryStrategy.latestStatus === RETRY_STRATEGY_PENDING;
  }

  private _connectAfterLoss(): void {
    // Without a known opening the difference below is infinite, so the app connects at once.
    const openedAt = this._openedAt ?? Number.NEGATIVE_INFINITY;
    this._endPause();
    // For example, a connection that opened at 5000 and is lost at 5400 lived for 400 ms, so the
    // next attempt starts at 6400. If it's lost at 65,000, the next attempt starts immediately.
    if (this.root.time.now() - openedAt < MIN_CONNECTION_LIFETIME) {
      this._pause = setTimeout(() => {
        // Clear the pause first, because `_connectIfDue` does nothing while one is set.
        this._endPause();
        void this._connectIfDue();
      }, PAUSE_AFTER_REFUSAL);
    } else {
      void this._connectIfDue();
    }
  }

  private async _connectIfDue(): Promise<void> {
    // Checks the state again, because the token or the connection may have changed during the
    // pause. A new configuration that arrives during a pause doesn't cut it short.
    if (this._isConnectionDue && this._pause === undefined) {
      await this.tryConnection();
    }
  }

  private async _stopIfStale(): Promise<void> {
    if (this._isAttemptStale) {
      this.root.retryStrategy.revertPending();
      await this.root.connection.disconnect();
    }
  }

  private _endPause(): void {
    clearTimeout(this._pause);
    this._pause = undefined;
  }
}
