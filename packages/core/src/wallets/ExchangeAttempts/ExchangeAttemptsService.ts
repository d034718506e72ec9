import { CommonErrorCode, type Empty, type TwoFaProof } from "api";
import { type Either, type ErrorObject, getErrorCode, type JsonRpcCaller } from "common";
import { action, makeObservable, observableRef, observableShallow, runInAction } from "mobx";
import type { RouteParams } from "../../navigation";

export type ExchangeQuote = RouteParams<"PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE">;

/** The server says these of the quote itself: it was not exchanged. */
const REFUSALS: readonly unknown[] = [
  CommonErrorCode.ExchangeTokenExpired,
  CommonErrorCode.ExchangeTokenInvalid,
  CommonErrorCode.ExchangeRateChanged,
  CommonErrorCode.ExchangeRateNotFound,
  CommonErrorCode.ExchangeNotAllowed,
  CommonErrorCode.WalletInsufficientFunds,
  CommonErrorCode.LimitExceeded,
];

/**
 * Runs each confirmed exchange once. One that got no answer may have gone through: until that is known, nothing else is
 * exchanged, and trying again means the same one, which the server runs once however often it is sent.
 */
export class ExchangeAttemptsService {
  private _open?: ExchangeQuote = undefined;
  private _isUnanswered = false;
  private readonly _results = new Map<string, Either<Empty>>();
  private readonly _running = new Map<string, Promise<Either<Empty>>>();

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable<this, "_open" | "_isUnanswered" | "_results">(this, {
      _open: observableRef,
      _isUnanswered: observableRef,
      _results: observableShallow,
      reset: action,
    });
  }

  /** The exchange that was sent and of which nobody knows yet whether it took place. */
  get open(): ExchangeQuote | undefined {
    return this._open;
  }

  /** Its answer is not on the way, but lost. */
  get isUnanswered(): boolean {
    return this._isUnanswered;
  }

  /** What the server last said of the exchange itself. It may have refused for something else, such as a wrong code. */
  getResult(token: string): Either<Empty> | undefined {
    return this._results.get(token);
  }

  exchange(quote: ExchangeQuote, proof?: TwoFaProof): Promise<Either<Empty>> {
    const { token } = quote;
    const result = this._results.get(token);
    if (result?.success) {
      return Promise.resolve(result);
    }
    const running = this._running.get(token) ?? this._run(quote, proof);
    this._running.set(token, running);
    return running;
  }

  reset(): void {
    this._open = undefined;
    this._isUnanswered = false;
    this._results.clear();
    this._running.clear();
  }

  private async _run(quote: ExchangeQuote, proof?: TwoFaProof): Promise<Either<Empty>> {
    const { token } = quote;
    const wasUnanswered = this._isUnanswered && this._open?.token === token;
    runInAction(() => {
      this._open = quote;
      this._results.delete(token);
    });
    const answer = await this.root.tovrinWalletJsonRpcClient.call("wallets.transactions.exchange", {
      token,
      ...proof,
    });
    // Otherwise the user has signed out.
    if (this._running.delete(token)) {
      runInAction(() => {
        const isDecided = answer.success || isRefusal(answer.left);
        this._isUnanswered = !isDecided && (wasUnanswered || answer.left.unansweredCall === "sent");
        this._open = this._isUnanswered ? quote : undefined;
        if (isDecided) {
          this._results.set(token, answer);
        }
      });
    }
    return answer;
  }
}

function isRefusal(error: ErrorObject): boolean {
  return REFUSALS.includes(getErrorCode(error));
}
