import type { ErrorObject } from "common";
import { type ExchangeQuote, PaymentProgress, type Root, showError } from "core";
import { makeObservable, observableRef, runInAction } from "mobx";
import { isStaleQuoteError } from "../isStaleQuoteError";
import { requestQuote } from "../requestQuote";

/** Reports why an exchange couldn't be confirmed, and requests a new quote if the old one is out of date. */
export class ExchangeCryptoConfirmBindingState {
  /** Why the server has rejected the latest request for a new quote. */
  private _refreshError?: ErrorObject = undefined;

  constructor(private readonly root: Root) {
    makeObservable<this, "_refreshError">(this, { _refreshError: observableRef });
  }

  getError(token: string): string | undefined {
    const error = this._getRefusal(token);
    return error && this.root.errorParser.describe(error).summary;
  }

  /**
   * Returns a notice if it is unknown whether the exchange took place. To find out, the user can confirm the exchange
   * again. They won't pay twice.
   */
  getNotice(token: string): string | undefined {
    const { exchangeAttempts, translation } = this.root;
    return exchangeAttempts.getProgress(token) === PaymentProgress.Unanswered
      ? translation.strings["errors.unansweredPayment"]
      : undefined;
  }

  /** Whether the exchange failed only because it needs a new quote. */
  canRefresh(token: string): boolean {
    return isStaleQuoteError(this._getRefusal(token));
  }

  /** Requests a new quote at the current price. The amount that the user has typed stays the same. */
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
