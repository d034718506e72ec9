import { type Account, CommonErrorCode, type Empty, TwoFaProviderKind } from "api";
import { type ErrorObject, getErrorCode } from "../basics";
import type { JsonRpcCaller } from "../connection";

/** Links the user's account to the Telegram account that they have signed in to. */
export class LinkToTelegramImpl {
  constructor(
    private readonly root: {
      readonly accountStore: {
        readonly account?: Pick<Account, "tfa">;
        update(changes: Empty): Promise<unknown>;
      };
      readonly flashMessage: { showMessage(message: { title: string; variant: "success" | "danger" }): void };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
      readonly twoFaSettingsState: { readonly channels: readonly TwoFaProviderKind[] };
    },
  ) {}

  /** `resultText` is the result from Telegram's page. */
  async linkToTelegram(resultText: string): Promise<void> {
    const answer = await this.root.tovrinWalletJsonRpcClient.call("accounts.telegram.link", {
      auth_result: resultText,
    });
    this.root.flashMessage.showMessage(
      answer.success
        ? { title: "linkToTelegram.messages.success", variant: "success" }
        : { title: this._getReason(answer.left), variant: "danger" },
    );
    if (answer.success) {
      // Request the updated account, in case the server hasn't sent it in an event. An update without changes returns
      // the account.
      await this.root.accountStore.update({});
    }
  }

  private _getReason(failure: ErrorObject): string {
    if (failure.unansweredCall === "sent") {
      return "errors.unansweredChange";
    }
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
