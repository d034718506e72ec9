import type { Rate } from "api";
import { type Either, type ErrorObject, StaleAnswerFilter } from "common";
import type { ExchangeQuote } from "core";
import { action, compareShallow, makeObservable, observableRef, runInAction } from "mobx";
import { type QuoteRequest, requestQuote } from "../requestQuote";

/** Requests quotes from the server, and keeps the latest answer. */
export class ExchangeQuotes {
  /** The latest rate, from a quote or from a separate request. */
  rate?: Pick<Rate, "from" | "to" | "rate"> = undefined;
  private _latest?: { request: QuoteRequest; answer: Either<ExchangeQuote> } = undefined;
  private readonly _loads = new StaleAnswerFilter();

  constructor(private readonly root: Parameters<typeof requestQuote>[0]) {
    makeObservable<this, "_latest">(this, {
      rate: observableRef,
      _latest: observableRef,
      setRate: action,
      forget: action,
    });
  }

  getQuote(request: QuoteRequest | undefined): ExchangeQuote | undefined {
    const answer = this._getAnswer(request);
    return answer?.success ? answer.right : undefined;
  }

  getRefusal(request: QuoteRequest | undefined): ErrorObject | undefined {
    const answer = this._getAnswer(request);
    return answer?.success === false ? answer.left : undefined;
  }

  /** Sets the latest rate, and discards the previous quote, because it may be based on an older rate. */
  setRate(rate: Pick<Rate, "from" | "to" | "rate">): void {
    this.rate = rate;
    this.forget();
  }

  forget(): void {
    this._latest = undefined;
  }

  /** Requests a quote. Only the answer to the latest request is kept. */
  async load(request: QuoteRequest): Promise<Either<ExchangeQuote>> {
    const accept = this._loads.start();
    const answer = await requestQuote(this.root, request);
    if (accept()) {
      runInAction(() => {
        this._latest = { request, answer };
        if (answer.success) {
          const { currencyFrom: from, currencyTo: to, exchangeRate: rate } = answer.right;
          this.rate = { from, to, rate };
        }
      });
    }
    return answer;
  }

  private _getAnswer(request: QuoteRequest | undefined): Either<ExchangeQuote> | undefined {
    return request && compareShallow(request, this._latest?.request) ? this._latest?.answer : undefined;
  }
}
