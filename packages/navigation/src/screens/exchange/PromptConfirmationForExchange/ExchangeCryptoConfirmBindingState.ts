import type { Either, ErrorObject } from "common";
import { type ExchangeQuote, PaymentProgress, type Root, showError } from "core";
import { makeObservable, observableRef, runInAction } from "mobx";
import type { IsWanted } from "../../../parts";
import { askQuote } from "../askQuote";
import { isStaleQuote } from "../isStaleQuote";

/** One quote on its way to being exchanged, or to being replaced by a new one. */
export class ExchangeCryptoConfirmBindingState {
  private _isPending = false;
  /** Why there is no new quote. */
  private _refreshError?: ErrorObject = undefined;

  constructor(private readonly root: Root) {
    makeObservable<this, "_isPending" | "_refreshError">(this, {
      _isPending: observableRef,
      _refreshError: observableRef,
    });
  }

  /** Also when the user left while the exchange ran, and came back. */
  getIsPending(token: string): boolean {
    return this._isPending || this.root.exchangeAttempts.getProgress(token) === PaymentProgress.Sending;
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
    return isStaleQuote(this._getRefusal(token));
  }

  /** Exchanges, or tells that this needs a second factor. Who has gone back meanwhile exchanges nothing. */
  async submit(quote: ExchangeQuote, isWanted: IsWanted = () => true): Promise<{ isCodeNeeded: boolean }> {
    const { exchangeAttempts, twoFaHelper } = this.root;
    const needsCode = await this._run(() => twoFaHelper.isTwoFaRequiredForExchange());
    if (!isWanted()) {
      return { isCodeNeeded: false };
    }
    if (needsCode?.success && !needsCode.right) {
      const answer = await this._run(() => exchangeAttempts.send(quote));
      if (answer?.success === false && exchangeAttempts.getProgress(quote.token) === undefined) {
        showError(this.root, answer.left);
      }
    } else if (needsCode?.success === false) {
      showError(this.root, needsCode.left);
    }
    return { isCodeNeeded: needsCode?.success === true && needsCode.right };
  }

  /** The same exchange at the price of now. The amount that the user gave stays. */
  async refresh(quote: ExchangeQuote): Promise<ExchangeQuote | undefined> {
    const value = quote.isTargetValueLastChanged ? quote.valueTo : quote.valueFrom;
    const answer = await this._run(() => askQuote(this.root, { ...quote, value }));
    if (!answer) {
      return undefined;
    }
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

  /** One thing at a time. */
  private async _run<Result>(call: () => Promise<Either<Result>>): Promise<Either<Result> | undefined> {
    if (this._isPending) {
      return undefined;
    }
    this._setPending(true);
    const answer = await call();
    this._setPending(false);
    return answer;
  }

  private _setPending(isPending: boolean): void {
    runInAction(() => {
      this._isPending = isPending;
    });
  }
}
