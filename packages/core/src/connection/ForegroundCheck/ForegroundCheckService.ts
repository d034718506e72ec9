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

/** Looks after the connection when the user is back: it may have died while the device slept, and nobody was told. */
export class ForegroundCheckService {
  private _returns = 0;
  private _leftAt?: number;

  constructor(
    private readonly root: {
      readonly appWindow: { readonly updates: RouterImpl<AppWindowEvents> };
      readonly connectionState: Pick<ConnectionStateService, "latestStatus">;
      readonly time: TimeImpl;
      readonly tovrinWalletJsonRpcClient: Pick<JsonRpcClientService, "call" | "isUploading">;
    },
  ) {
    makeObservable<this, "_returns">(this, { _returns: observableRef, reloadScreens: action });
  }

  /** Grows when what is on screen is old though the connection lives, as after a long absence of the user. */
  get reloadCount(): number {
    return this._returns;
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
    this._returns += 1;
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
      // Any answer will do. Without one the client replaces the connection, but not after a call for which nobody waits.
      await tovrinWalletJsonRpcClient.call("accounts.totp.settings.get", {}, { timeout: MAX_WAIT });
    }
    this.reloadScreens();
  }
}
