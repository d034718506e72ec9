import { TwoFaProviderKind } from "api";
import { APP_WINDOW_ACTIVE, batchDisposers, type Disposer, delayResolve } from "common";
import type { Root, TextKey } from "core";
import { compareShallow, makeObservable, observable, reaction, runInAction } from "mobx";

type TelegramRoot = Pick<
  Root,
  | "accountStore"
  | "appWindow"
  | "flashMessage"
  | "otp"
  | "tovrinWalletJsonRpcClient"
  | "translation"
  | "twoFaSettingsState"
>;

/** What the screen gives. */
interface Screen {
  getIsFocused(): boolean;
  /** The codes are made of it. While two-factor authentication is on, the server has it. */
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

  get isLinked(): boolean {
    return Boolean(this.root.accountStore.account?.telegram_uid);
  }

  /** Before that there is nothing to make a code of. */
  get hasKey(): boolean {
    return Boolean(this.root.accountStore.account?.tfa || this._screen.getSecret());
  }

  subscribe(): Disposer {
    this._isLeft = false;
    return batchDisposers(
      reaction(
        () => [this._isInFront, this.root.accountStore.account?.telegram_uid] as const,
        ([isInFront]) => isInFront && this._follow(),
        { equals: compareShallow, fireImmediately: true },
      ),
      // He comes back from Telegram, where he may have started the bot.
      this.root.appWindow.updates.listen(APP_WINDOW_ACTIVE, () => {
        if (this._isInFront && !this._isPassive) {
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
    if (!this.isLinked) {
      this._warn("error.linkTelegram.title", "error.linkTelegram.description");
      return;
    }
    this._setCodeRequested(true);
    const isSent = await this._runTest();
    this._setCodeRequested(false);
    if (!isSent && !this._isLeft) {
      this._warn("error.unableSendTelegram.title", "error.unableSendTelegram.desc");
    }
  };

  private get _isInFront(): boolean {
    return this._screen.getIsFocused() && this.hasKey;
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
    const { accountStore, otp, tovrinWalletJsonRpcClient, twoFaSettingsState } = this.root;
    if (!this.isLinked) {
      await delayResolve(PAUSE);
    }
    if (!this.isLinked || this._isLeft) {
      return false;
    }
    const wasChannel = twoFaSettingsState.channels.includes(TwoFaProviderKind.Telegram);
    await otp.setTelegramChannel();
    await delayResolve(PAUSE);
    if (this._isLeft) {
      return false;
    }
    const sent = await otp.requestOptToTelegram(
      TwoFaProviderKind.Telegram,
      { forceChannel: false, check_throttle: true },
      accountStore.account?.tfa ? undefined : this._screen.getSecret(),
    );
    if (sent.success || this._isLeft) {
      return sent.success;
    }
    if (!wasChannel) {
      await tovrinWalletJsonRpcClient.call("accounts.totp.channels.set", {
        delete_from_channels: [TwoFaProviderKind.Telegram],
      });
    }
    await delayResolve(PAUSE);
    return false;
  }

  private _warn(title: TextKey, text: TextKey): void {
    const { flashMessage, translation } = this.root;
    flashMessage.showMessage({ title, text: translation.strings[text], variant: "danger" });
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
