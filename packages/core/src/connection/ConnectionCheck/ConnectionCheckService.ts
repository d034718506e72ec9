import {
  APP_WINDOW_ACTIVE,
  APP_WINDOW_BACKGROUND,
  type AppWindowEvents,
  batchDisposers,
  type ConnectionStateService,
  ConnectionStatus,
  type Disposer,
  type RouterImpl,
  type TimeImpl,
} from "common";
import { action, makeObservable, observableRef } from "mobx";
import type { JsonRpcClientService } from "../JsonRpcClient";

/** Milliseconds. */
const MIN_ABSENCE = 30_000;
const MAX_WAIT = 5000;

/**
 * Checks the connection when the user returns after a long absence, because it may have died unnoticed while the device
 * was asleep.
 */
export class ConnectionCheckService {
  private _reloadCount = 0;
  private _leftAt?: number;

  constructor(
    private readonly root: {
      readonly appWindow: { readonly updates: RouterImpl<AppWindowEvents> };
      readonly connectionState: Pick<ConnectionStateService, "latestStatus">;
      readonly time: TimeImpl;
      readonly tovrinWalletJsonRpcClient: Pick<JsonRpcClientService, "call" | "isUploading">;
    },
  ) {
    makeObservable<this, "_reloadCount">(this, { _reloadCount: observableRef, reloadScreens: action });
  }

  /**
   * Increases when the screens should load their data again, for example when the user returns after a long absence.
   * They also load it again after each reconnection.
   */
  get reloadCount(): number {
    return this._reloadCount;
  }

  subscribe(): Disposer {
    const { updates } = this.root.appWindow;
    return batchDisposers(
      updates.listen(APP_WINDOW_BACKGROUND, () => {
        this._leftAt ??= this.root.time.now();
      }),
      updates.listen(APP_WINDOW_ACTIVE, () => void this._check()),
    );
  }

  reloadScreens(): void {
    this._reloadCount += 1;
  }

  private async _check(): Promise<void> {
    const { connectionState, time, tovrinWalletJsonRpcClient } = this.root;
    const now = time.now();
    const absence = now - (this._leftAt ?? now);
    this._leftAt = undefined;
    if (absence <= MIN_ABSENCE || connectionState.latestStatus !== ConnectionStatus.Open) {
      return;
    }
    if (!tovrinWalletJsonRpcClient.isUploading) {
      // This call only tests the connection. If the server doesn't answer, the client closes the connection. Don't use
      // one of the `BACKGROUND_CALLS` here, because the client keeps the connection open if they time out.
      await tovrinWalletJsonRpcClient.call("sessions.list", undefined, { timeout: MAX_WAIT });
    }
    this.reloadScreens();
  }
}
