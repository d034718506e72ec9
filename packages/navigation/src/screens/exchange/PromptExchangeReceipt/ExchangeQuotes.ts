import type { JsonRpcResult } from "api";
import { type ErrorObject, TIMEOUT_ERROR } from "common";
import { createJsonRpcTimeoutErrorMessage, type ExchangeQuote, type Root, type TimeoutFlag } from "core";
import { computed, makeObservable, observableRef, runInAction, when } from "mobx";

export enum ValueKind {
  From,
  To,
}

/** What a quote is asked for. It counts only while the form still says the same. */
export interface QuoteRequest {
  walletIdFrom: string;
  walletIdTo?: string;
  currencyFrom: string;
  currencyTo: string;
  kind: ValueKind;
  value: string;
}

interface Form {
  /** Nothing while there is nothing to ask, or no use in asking. */
  getRequest(): QuoteRequest | undefined;
  onRate(request: QuoteRequest, rate: string): void;
  timeoutFlag: TimeoutFlag;
}

const METHOD = "wallets.transactions.exchange_token.create";
/** A quote runs for a minute. Whoever looked at the form for longer than this gets a new one to confirm. */
const FRESH = 15_000;

/** What the server offers for what a form says. Answers to anything else come too late. */
export class ExchangeQuotes {
  private _quote?: { request: QuoteRequest; answer: JsonRpcResult<typeof METHOD>; date: number } = undefined;
  private _refusal?: { request: QuoteRequest; error: ErrorObject } = undefined;
  private _timer?: ReturnType<typeof setTimeout>;
  /** Its quote is on the way. */
  private _asked?: QuoteRequest;
  private _visit = new AbortController();

  constructor(
    private readonly root: Pick<Root, "sentryLog" | "time" | "tovrinWalletJsonRpcClient">,
    private readonly _form: Form,
  ) {
    makeObservable<this, "_quote" | "_refusal">(this, {
      _quote: observableRef,
      _refusal: observableRef,
      current: computed,
    });
  }

  get current(): ExchangeQuote | undefined {
    const { _quote: quote } = this;
    if (!quote || !isSameRequest(quote.request, this._form.getRequest())) {
      return undefined;
    }
    const { kind, value: _, ...sides } = quote.request;
    return {
      ...sides,
      token: quote.answer.token,
      valueFrom: quote.answer.from_amount,
      valueTo: quote.answer.to_amount,
      exchangeRate: quote.answer.rate,
      date: quote.date,
      isTargetValueLastChanged: kind === ValueKind.To,
    };
  }

  get refusal(): ErrorObject | undefined {
    return this._refusal && isSameRequest(this._refusal.request, this._form.getRequest())
      ? this._refusal.error
      : undefined;
  }

  /** The user is here. */
  begin(): void {
    this._visit = new AbortController();
  }

  /** He has left. */
  end(): void {
    this._visit.abort();
    clearTimeout(this._timer);
  }

  get hasEnded(): boolean {
    return this._visit.signal.aborted;
  }

  forget(): void {
    runInAction(() => {
      this._quote = undefined;
    });
  }

  forgetOld(): void {
    if (this._quote && this.root.time.now() > this._quote.date + FRESH) {
      this.forget();
    }
  }

  ask(pause = 0): void {
    clearTimeout(this._timer);
    const request = this._form.getRequest();
    if (request) {
      this._timer = setTimeout(() => void this._load(request), pause);
    }
  }

  /** Gives the quote for what the form says now. Nothing when that fails, or the form says something else by then. */
  async wait(hasFailed: () => boolean): Promise<ExchangeQuote | undefined> {
    const request = this._form.getRequest();
    const { signal } = this._visit;
    const isSame = () => isSameRequest(request, this._form.getRequest());
    const isSettled = () => this.current !== undefined || hasFailed() || !isSame();
    if (request && !signal.aborted && !isSettled()) {
      if (!isSameRequest(request, this._asked)) {
        this.ask();
      }
      // Fails when the user leaves.
      await when(isSettled, { signal }).catch(() => {});
    }
    return !signal.aborted && isSame() ? this.current : undefined;
  }

  private async _load(request: QuoteRequest): Promise<void> {
    const { walletIdFrom, walletIdTo, currencyFrom, currencyTo, kind, value } = request;
    runInAction(() => {
      this._refusal = undefined;
    });
    const params = {
      from_wallet_id: walletIdFrom,
      to_wallet_id: walletIdTo,
      from_currency: currencyFrom,
      to_currency: currencyTo,
      ...(kind === ValueKind.To ? { to_amount: value } : { from_amount: value }),
    };
    this._asked = request;
    const answer = await this.root.tovrinWalletJsonRpcClient.call(METHOD, params);
    this._asked = this._asked === request ? undefined : this._asked;
    // Meanwhile the user may have typed on, or chosen something else.
    if (this.hasEnded || !isSameRequest(request, this._form.getRequest())) {
      return;
    }
    runInAction(() => {
      if (answer.success) {
        this._quote = { request, answer: answer.right, date: this.root.time.now() };
        this._form.onRate(request, answer.right.rate);
      } else {
        this._quote = undefined;
        this._refusal = { request, error: answer.left };
      }
    });
    if (!answer.success) {
      this._form.timeoutFlag.follow(answer);
      if (answer.left.kind === TIMEOUT_ERROR) {
        this.root.sentryLog.write(createJsonRpcTimeoutErrorMessage(`[${METHOD}]`, params));
      }
    }
  }
}

export function isSameRequest(a: QuoteRequest | undefined, b: QuoteRequest | undefined): boolean {
  return (
    a?.walletIdFrom === b?.walletIdFrom &&
    a?.walletIdTo === b?.walletIdTo &&
    a?.currencyTo === b?.currencyTo &&
    a?.kind === b?.kind &&
    a?.value === b?.value
  );
}
