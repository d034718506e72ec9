import { type Account, CommonErrorCode, type Empty, TwoFaProviderKind } from "api";
import { type ErrorObject, getErrorCode } from "../basics";
import type { JsonRpcCaller } from "../connection";

/** Links the user's account to the Telegram account that they have signed in to. */
export class LinkToTelegramImpl {
  constructor(
    private readonly root: {
      readonly accountStore: {
        readonly account?: Pick<Account, "telegram_uid" | "tfa">;
        update(changes: Empty): Promise<unknown>;
      };
      readonly flashMessage: { showMessage(message: { title: string; variant: "success" | "danger" }): void };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
      readonly twoFaSettingsState: { readonly channels: readonly TwoFaProviderKind[] };
    },
  ) {}

  /** `resultText` is the result from Telegram's page. */
  async linkToTelegram(resultText: string): Promise<void> {
    const linkedBefore = this._linkedUser;
    const answer = await this.root.tovrinWalletJsonRpcClient.call("accounts.telegram.link", {
      auth_result: resultText,
    });
    // Also report success if the answer got lost, but a server event has updated the account.
    const isLinked = answer.success || (this._linkedUser && this._linkedUser !== linkedBefore);
    this.root.flashMessage.showMessage(
      isLinked
        ? { title: "linkToTelegram.messages.success", variant: "success" }
        : { title: this._getReason(answer.left), variant: "danger" },
    );
    if (answer.success && this._linkedUser === linkedBefore) {
      // Request the updated account, because the server hasn't sent it in an event. An update without changes returns
      // it.
      await this.root.accountStore.update({});
    }
  }

  private get _linkedUser() {
    return this.root.accountStore.account?.telegram_uid;
  }

  private _getReason(failure: ErrorObject): string {
    if (getErrorCode(failure) !== CommonErrorCode.InvalidParams) {
      return "linkToTelegram.messages.error";
    }
    const { accountStore, twoFaSettingsState } = this.root;
    // An unfinished setup can leave Telegram in `channels`, although two-factor authentication is off.
    return accountStore.account?.tfa && twoFaSettingsState.channels.includes(TwoFaProviderKind.Telegram)
      ? "linkToTelegram.messages.receivesCodes"
      : "linkToTelegram.messages.taken";
  }
}
