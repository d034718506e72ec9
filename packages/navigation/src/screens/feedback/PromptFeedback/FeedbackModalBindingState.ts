import { isValidEmail } from "common";
import type { Root } from "core";
import { action, actionBound, makeObservable, observable } from "mobx";

/** The feedback that the user writes about the app. */
export class FeedbackModalBindingState {
  message = "";
  emailErrorShown = false;
  private _typedEmail?: string = undefined;

  constructor(private readonly root: Pick<Root, "accountStore" | "tovrinWalletJsonRpcClient">) {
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
