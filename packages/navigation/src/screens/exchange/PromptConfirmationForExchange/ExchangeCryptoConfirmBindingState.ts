import type { ErrorObject } from "common";
import { type ExchangeQuote, PaymentProgress, type Root, showError } from "core";
import { makeObservable, observableRef, runInAction } from "mobx";
import { isStaleQuoteError } from "../isStaleQuoteError";
import { requestQuote } from "../requestQuote";

/** What is known of a quote that is to be exchanged, and a new one in its place. */
export class ExchangeCryptoConfirmBindingState {
  /** Why there is no new quote. */
  private _refreshError?: ErrorObject = undefined;

  constructor(private readonly root: Root) {
    makeObservable<this, "_refreshError">(this, { _refreshError: observableRef });
  }

  getError(token: string): string | undefined {
    const error = this._getRefusal(token);
    return error && this.root.errorParser.describe(error).summary;
  }

  /** Nobody knows whether the exchange took place. Trying again tells. */
  getNotice(token: string): string | undefined {
    const { exchangeAttempts, translation } = this.root;
    return exchangeAttempts.getProgress(token) === PaymentProgress.Unanswered
      ? translation.strings["errors.unansweredPayment"]
      : undefined;
  }

  /** A new quote would do. */
  canRefresh(token: string): boolean {
    return isStaleQuoteError(this._getRefusal(token));
  }

  /** The same exchange at the price of now. The amount that the user gave stays. */
  async refresh(quote: ExchangeQuote): Promise<ExchangeQuote | undefined> {
    const value = quote.isTargetValueLastChanged ? quote.valueTo : quote.valueFrom;
    const answer = await requestQuote(this.root, { ...quote, value });
    if (!answer.success && answer.left.unansweredCall) {
      showError(this.root, answer.left);
      return undefined;
    }
    runInAction(() => {
      this._refreshError = answer.success ? undefined : answer.left;
    });
    return answer.success ? answer.right : undefined;
  }

  private _getRefusal(token: string): ErrorObject | undefined {
    return this._refreshError ?? this.root.exchangeAttempts.getRefusal(token);
  }
}
