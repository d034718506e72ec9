import { TwoFaProviderKind } from "api";
import { APP_WINDOW_ACTIVE, batchDisposers, type Disposer, delayResolve } from "common";
import type { Root } from "core";
import { compareShallow, makeObservable, observable, reaction, runInAction } from "mobx";
import { showTelegramStep, type TelegramStep } from "./showTelegramStep";

type TelegramRoot = Pick<
  Root,
  "accountStore" | "appStateHelper" | "appWindow" | "flashMessage" | "otp" | "translation"
>;

/** What the screen gives. */
interface Screen {
  getIsFocused(): boolean;
  /** The codes are made of it. */
  getSecret(): string | undefined;
  /** The user is to enter the code that he has been sent. */
  onCodeSent(): void;
}

/** The bot needs a moment to notice what the user has just done in Telegram. */
const PAUSE = 2000;

/**
 * Codes by Telegram need an account there that is linked, and a user who has started the bot. Whether all is well shows a
 * test: the bot has to bring a first code.
 */
export class LinkTelegramState {
  /** Nothing shows but that the app is busy. */
  isLoading: boolean;
  /** The user has asked for his code. */
  isCodeRequested = false;
  private _test?: Promise<boolean>;
  private _isDone = false;
  private _isLeft = false;

  /** A passive one tests nothing before the user does something. */
  constructor(
    private readonly root: TelegramRoot,
    private readonly _screen: Screen,
    private _isPassive = false,
  ) {
    this.isLoading = !_isPassive;
    makeObservable(this, { isLoading: observable, isCodeRequested: observable });
  }

  subscribe(): Disposer {
    this._isLeft = false;
    return batchDisposers(
      reaction(
        () => [this._isInFront, this.root.accountStore.account?.telegram_uid] as const,
        ([isInForeground]) => isInForeground && this._follow(),
        { equals: compareShallow, fireImmediately: true },
      ),
      // The user comes back from Telegram, where he may have started the bot. Before he is linked he was there to log in,
      // and the log-in still waits on the screen.
      this.root.appWindow.updates.listen(APP_WINDOW_ACTIVE, () => {
        if (this._isInFront && !this._isPassive && this._isLinked) {
          this._setLoading(true);
          this._follow();
        }
      }),
      () => {
        this._isLeft = true;
      },
    );
  }

  /** The user does something here: from now on the tests follow him. */
  readonly wake = (): void => {
    this._isPassive = false;
  };

  readonly enterCode = async (): Promise<void> => {
    this.wake();
    if (!this._isLinked) {
      this._showMessage("link");
      return;
    }
    this._setCodeRequested(true);
    const isSent = await this._runTest();
    this._setCodeRequested(false);
    if (!isSent && !this._isLeft) {
      this._showMessage("bot");
    }
  };

  private get _isLinked(): boolean {
    return Boolean(this.root.accountStore.account?.telegram_uid);
  }

  private get _isInFront(): boolean {
    return this._screen.getIsFocused() && this._screen.getSecret() !== undefined;
  }

  private _follow(): void {
    if (!this._isPassive) {
      void this._runTest();
    }
  }

  /** One at a time: who starts another waits for the one that runs. */
  private async _runTest(): Promise<boolean> {
    this._test ??= this._testBot().finally(() => {
      this._test = undefined;
    });
    const isSent = await this._test;
    if (!isSent) {
      this._setLoading(false);
    } else if (!this._isDone && !this._isLeft) {
      this._isDone = true;
      this._screen.onCodeSent();
    }
    return isSent;
  }

  private async _testBot(): Promise<boolean> {
    await delayResolve(PAUSE);
    // Without a connection the bot would seem to be silent.
    await this.root.appStateHelper.waitUntilReady();
    if (!this._isLinked || this._isLeft) {
      return false;
    }
    const sent = await this.root.otp.requestOptToTelegram(
      TwoFaProviderKind.Telegram,
      { forceChannel: true, check_throttle: true },
      this._screen.getSecret(),
    );
    return sent.success;
  }

  private _showMessage(need: TelegramStep): void {
    showTelegramStep(this.root, need);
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
