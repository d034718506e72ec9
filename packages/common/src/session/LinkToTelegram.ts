import type { JsonRpcCaller } from "../connection";

/** Links the account with the Telegram account that the user signed in to. */
export class LinkToTelegramImpl {
  constructor(
    private readonly root: {
      readonly flashMessage: { showMessage(message: { title: string; variant: "success" | "danger" }): void };
      readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
    },
  ) {}

  /** `resultText` is the text that Telegram's page reports. The changed account comes by server event. */
  async linkToTelegram(resultText: string): Promise<void> {
    const answer = await this.root.tovrinWalletJsonRpcClient.call("accounts.telegram.link", {
      auth_result: resultText,
    });
    this.root.flashMessage.showMessage(
      answer.success
        ? { title: "linkToTelegram.messages.success", variant: "success" }
        : { title: "linkToTelegram.messages.error", variant: "danger" },
    );
  }
}
