import { APP_WINDOW_ACTIVE, batchDisposers, type Disposer, delayResolve } from "common";
import type { Root } from "core";
import { compareShallow, makeObservable, observable, reaction, runInAction } from "mobx";
import { showTelegramSetupMessage, type TelegramStep } from "./showTelegramSetupMessage";

type TelegramRoot = Pick<
  Root,
  "accountStore" | "appStateHelper" | "appWindow" | "flashMessage" | "otp" | "translation"
>;

/** What this state needs from its screen. */
interface Screen {
  getIsFocused(): boolean;
  /** The key that the one-time codes are generated from. */
  getSecret(): string | undefined;
  /** Called when the bot has sent a code, which the user has to enter next. */
  onCodeSent(): void;
}

/** Milliseconds. The bot needs a moment to notice what the user has just done in Telegram. */
const PAUSE = 2000;

/**
 * Checks whether the user can receive one-time codes by Telegram. For this, they must have linked a Telegram account
 * and started the bot. To find out, the app asks the bot to send a first code.
 */
export class LinkTelegramState {
  /** Whether to show a spinner instead of the steps. */
  isLoading = true;
  /** Whether the user has pressed the button for a code and is waiting for it. */
  isCodeRequested = false;
  private _test?: Promise<boolean>;
  private _isDone = false;
  private _hasLeft = false;

  constructor(
    private readonly root: TelegramRoot,
    private readonly _screen: Screen,
  ) {
    makeObservable(this, { isLoading: observable, isCodeRequested: observable });
  }

  subscribe(): Disposer {
    this._hasLeft = false;
    return batchDisposers(
      reaction(
        () => [this._isScreenReady, this.root.accountStore.account?.telegram_uid] as const,
        ([isReady]) => isReady && void this._runTest(),
        { equals: compareShallow, fireImmediately: true },
      ),
      // Check again when the user returns from Telegram, because they may have started the bot there. But if no account
      // is linked yet, they went there to log in, and the screen has to keep showing the login.
      this.root.appWindow.updates.listen(APP_WINDOW_ACTIVE, () => {
        if (this._isScreenReady && this._isLinked) {
          this._setLoading(true);
          void this._runTest();
        }
      }),
      () => {
        this._hasLeft = true;
      },
    );
  }

  readonly enterCode = async (): Promise<void> => {
    if (!this._isLinked) {
      this._showMessage("link");
      return;
    }
    this._setCodeRequested(true);
    const isSent = await this._runTest();
    this._setCodeRequested(false);
    if (!isSent && !this._hasLeft) {
      this._showMessage("bot");
    }
  };

  private get _isLinked(): boolean {
    return Boolean(this.root.accountStore.account?.telegram_uid);
  }

  private get _isScreenReady(): boolean {
    return this._screen.getIsFocused() && this._screen.getSecret() !== undefined;
  }

  /** Checks whether the bot can send codes. If a check is already in progress, further callers wait for its result. */
  private async _runTest(): Promise<boolean> {
    this._test ??= this._testBot().finally(() => {
      this._test = undefined;
    });
    const isSent = await this._test;
    if (!isSent) {
      this._setLoading(false);
    } else if (!this._isDone && !this._hasLeft && this._screen.getIsFocused()) {
      // Only continue while this screen is visible. If another screen covers it, the check runs again when the user
      // returns.
      this._isDone = true;
      this._screen.onCodeSent();
    }
    return isSent;
  }

  private async _testBot(): Promise<boolean> {
    const { appStateHelper, otp } = this.root;
    if (!this._isLinked) {
      await delayResolve(PAUSE);
    }
    // Wait for the connection. Without it, the requests would fail, and it would look as if the bot didn't work.
    await appStateHelper.waitUntilReady();
    if (!this._isLinked || this._hasLeft) {
      return false;
    }
    // The server only sends codes through providers that have been added.
    const added = await otp.setTelegramChannel();
    await delayResolve(PAUSE);
    await appStateHelper.waitUntilReady();
    if (this._hasLeft) {
      return false;
    }
    const sent = added.success ? await otp.requestOptToTelegram(this._screen.getSecret()) : added;
    if (!sent.success) {
      await otp.removeTelegramChannel();
    }
    return sent.success;
  }

  private _showMessage(need: TelegramStep): void {
    showTelegramSetupMessage(this.root, need);
  }

  private _setLoading(isLoading: boolean): void {
    runInAction(() => {
      this.isLoading = isLoading;
    });
  }

  private _setCodeRequested(isRequested: boolean): void {
    runInAction(() => {
      this.isCodeRequested = isRequested;
    });
  }
}
