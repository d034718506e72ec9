import type { Empty } from "api";
import { BUSY_ERROR, type Either, type ErrorObject } from "common";
import { type ExchangeQuote, PaymentProgress, type Root } from "core";
import { makeObservable, observableRef, runInAction } from "mobx";
import { isStaleQuoteError } from "../isStaleQuoteError";
import { requestQuote } from "../requestQuote";

/** Makes an exchange, reports why it has failed, and requests a new quote if the old one is out of date. */
export class ExchangeCryptoConfirmBindingState {
  /** The token of the latest quote whose exchange has failed. */
  private _failedToken?: string = undefined;
  /** Why the latest request for a new quote has failed. */
  private _refreshError?: ErrorObject = undefined;

  constructor(private readonly root: Root) {
    makeObservable<this, "_failedToken" | "_refreshError">(this, {
      _failedToken: observableRef,
      _refreshError: observableRef,
    });
  }

  getError(token: string): string | undefined {
    const error = this._getRefusal(token);
    return error && this.root.errorParser.describe(error).summary;
  }

  /** Returns a notice if it is unknown whether the exchange took place. */
  getNotice(token: string): string | undefined {
    return this._isUnanswered(token) ? this.root.translation.strings["errors.openPayment"] : undefined;
  }

  /**
   * Whether the user can confirm this quote. If its exchange has failed, they have to request a new one, so that they
   * never pay for the same quote twice.
   */
  canSubmit(token: string): boolean {
    return token !== this._failedToken && !this._isUnanswered(token) && !this._getRefusal(token);
  }

  /** Whether the exchange failed only because it needs a new quote. */
  canRefresh(token: string): boolean {
    return isStaleQuoteError(this._getRefusal(token));
  }

  async exchange(quote: ExchangeQuote): Promise<Either<Empty>> {
    const answer = await this.root.exchangeAttempts.send(quote);
    if (!answer.success && answer.left.unansweredCall !== "not sent" && answer.left.kind !== BUSY_ERROR) {
      runInAction(() => {
        this._failedToken = quote.token;
      });
    }
    return answer;
  }

  /** Requests a new quote at the current price. The amount that the user has typed stays the same. */
  async refresh(quote: ExchangeQuote): Promise<ExchangeQuote | undefined> {
    const value = quote.isTargetValueLastChanged ? quote.valueTo : quote.valueFrom;
    const answer = await requestQuote(this.root, { ...quote, value });
    runInAction(() => {
      this._refreshError = answer.success ? undefined : answer.left;
    });
    return answer.success ? answer.right : undefined;
  }

  private _isUnanswered(token: string): boolean {
    return this.root.exchangeAttempts.getProgress(token) === PaymentProgress.Unanswered;
  }

  private _getRefusal(token: string): ErrorObject | undefined {
    return this._refreshError ?? this.root.exchangeAttempts.getRefusal(token);
  }
}
