import { isValidEmail } from "common";
import type { Root, ScreenParams } from "core";
import { action, actionBound, makeObservable, observable } from "mobx";

type Typed = Omit<ScreenParams["PromptFeedback"], "rating">;

/** The feedback that the user writes about the app. */
export class FeedbackModalBindingState {
  message: string;
  emailErrorShown = false;
  private _typedEmail?: string;

  constructor(
    private readonly root: Pick<Root, "accountStore" | "tovrinWalletJsonRpcClient">,
    { email, message = "" }: Typed = {},
  ) {
    this._typedEmail = email;
    this.message = message;
    makeObservable<this, "_typedEmail" | "_showEmailError">(this, {
      message: observable,
      emailErrorShown: observable,
      _typedEmail: observable,
      setEmail: actionBound,
      setMessage: actionBound,
      _showEmailError: action,
    });
  }

  /** The account's e-mail address, until the user types another one. */
  get email(): string {
    return this._typedEmail ?? this.root.accountStore.account?.email ?? "";
  }

  get typed(): Typed {
    return { email: this._typedEmail, message: this.message };
  }

  setEmail(email: string): void {
    this._typedEmail = email;
    this.emailErrorShown = false;
  }

  setMessage(message: string): void {
    this.message = message;
  }

  /** Resolves with the server's answer. If the e-mail address is invalid, nothing is sent. */
  async submit(rating: number) {
    const email = this.email.trim();
    if (!isValidEmail(email)) {
      this._showEmailError();
      return;
    }
    const message = this.message.trim();
    return this.root.tovrinWalletJsonRpcClient.call("rating.create", { rating, message, email });
  }

  private _showEmailError(): void {
    this.emailErrorShown = true;
  }
}
