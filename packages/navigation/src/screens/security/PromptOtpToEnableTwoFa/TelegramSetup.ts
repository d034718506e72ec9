import { TwoFaProviderKind } from "api";
import { type Either, error, success } from "common";
import type { Root } from "core";

const { Telegram } = TwoFaProviderKind;

/**
 * Adds Telegram as a second provider of one-time codes, and removes it again if the bot can't send codes. `add` and
 * `resume` return whether the bot works.
 */
export class TelegramSetup {
  private _isBotSilent = false;
  /** Whether the change is complete: Telegram either works or has been removed again. */
  private _isSettled = false;

  constructor(
    private readonly root: Pick<
      Root,
      "appStateHelper" | "otp" | "tovrinWalletJsonRpcClient" | "twoFaSettingsState"
    >,
  ) {}

  async add(code: string, utc_2fa: string): Promise<Either<boolean>> {
    const { tovrinWalletJsonRpcClient, twoFaSettingsState } = this.root;
    this._isBotSilent = false;
    this._isSettled = false;
    const confirmed = await tovrinWalletJsonRpcClient.call("accounts.totp.set", {
      code,
      utc_2fa,
      channel: Telegram,
    });
    if (!confirmed.success) {
      return confirmed;
    }
    const { currentTwoFaProvider } = twoFaSettingsState;
    await tovrinWalletJsonRpcClient.call("accounts.totp.channels.set", {
      add_to_channels: currentTwoFaProvider ? [currentTwoFaProvider, Telegram] : [Telegram],
    });
    return this._test();
  }

  /**
   * Continues the change after an answer from the server was lost. Returns `undefined` if Telegram hadn't been added.
   */
  async resume(): Promise<Either<boolean> | undefined> {
    const { twoFaSettingsState } = this.root;
    await twoFaSettingsState.refresh();
    return this._isBotSilent || twoFaSettingsState.channels.includes(Telegram) ? this._test() : undefined;
  }

  /** Continues the change once the app is connected again, even though the user has left the screen. */
  async resumeLater(): Promise<void> {
    if ((await this.root.appStateHelper.waitUntilReady()) && !this._isSettled) {
      await this.resume();
    }
  }

  private async _test(): Promise<Either<boolean>> {
    const { otp } = this.root;
    if (!this._isBotSilent) {
      const sent = await otp.requestOptToTelegram();
      this._isBotSilent = !sent.success && sent.left.unansweredCall === undefined;
      if (!this._isBotSilent) {
        return this._end(sent, true);
      }
    }
    return this._end(await otp.removeTelegramChannel(), false);
  }

  /**
   * Reports every failure as a lost answer, so that the caller continues with `resume`. The change has to be completed,
   * because Telegram has already been added.
   */
  private async _end(answer: Either<unknown>, isWorking: boolean): Promise<Either<boolean>> {
    this._isSettled = answer.success;
    await this.root.twoFaSettingsState.refresh();
    return answer.success ? success(isWorking) : error({ ...answer.left, unansweredCall: "sent" });
  }
}
