import { CommonErrorCode } from "api";
import { type Either, GENERAL_JSON_RPC_ERROR, success, TIMEOUT_ERROR } from "common";
import { createJsonRpcTimeoutErrorMessage, type Root, showError } from "core";
import { makeObservable, observableRef, runInAction } from "mobx";

/** The details of a payment that the server needs to estimate its fee. */
export interface FeeRequest {
  currency: string;
  network: string;
  amount: string;
  addressTo: string;
}

interface Quote {
  request: FeeRequest;
  fees: readonly string[];
  at: number;
}

const MAX_AGE = 6 * 60 * 1000;

/**
 * The current network fees for a payment. The server lists them from the lowest to the highest. The higher the fee, the
 * faster the payment.
 */
export class FeeQuotes {
  isLoading = false;
  private _quote?: Quote = undefined;
  private _wanted?: string;

  constructor(private readonly root: Pick<Root, "sentryLog" | "time" | "tovrinWalletJsonRpcClient">) {
    makeObservable<this, "_quote">(this, { isLoading: observableRef, _quote: observableRef });
  }

  /** `undefined` while the fees are unknown, and empty if sending is free. */
  getFees({ currency, network }: Pick<FeeRequest, "currency" | "network">): readonly string[] | undefined {
    const request = this._quote?.request;
    return request?.currency === currency && request.network === network ? this._quote?.fees : undefined;
  }

  /** Whether the fees have been loaded recently, and for the same amount. */
  isCurrent(request: FeeRequest): boolean {
    return (
      this._quote !== undefined &&
      this.getFees(request) !== undefined &&
      this._quote.request.amount === request.amount &&
      Math.abs(this.root.time.now() - this._quote.at) < MAX_AGE
    );
  }

  /**
   * Loads the fees. If this fails, `getFees` returns `undefined`. Doesn't store the answer if a different request has
   * been sent in the meantime.
   */
  async load(request: FeeRequest): Promise<Either<readonly string[]>> {
    const wanted = JSON.stringify(request);
    this._wanted = wanted;
    this._publish(true, this._quote);
    const { currency, network, amount, addressTo } = request;
    const answer = await this.root.tovrinWalletJsonRpcClient.call("wallets.withdrawals.estimated_fee", {
      currency,
      network,
      options: { address_to: addressTo || null, amount },
    });
    if (!answer.success && answer.left.kind === TIMEOUT_ERROR) {
      this.root.sentryLog.write(
        createJsonRpcTimeoutErrorMessage("[wallets.withdrawals.estimated_fee]", { currency, network }),
      );
    }
    const fees = answer.success ? answer.right.fees.map(({ fee }) => fee) : [];
    if (wanted === this._wanted) {
      this._publish(false, answer.success ? { request, fees, at: this.root.time.now() } : undefined);
    }
    return answer.success ? success(fees) : answer;
  }

  private _publish(isLoading: boolean, quote: Quote | undefined): void {
    runInAction(() => {
      this.isLoading = isLoading;
      this._quote = quote;
    });
  }
}

/** Returns the middle fee. If there are two in the middle, returns the higher one. */
export function getRecommendedFee(fees: readonly string[]): string | undefined {
  return fees[Math.ceil((fees.length - 1) / 2)];
}

export function showFeeChangedError(
  root: Parameters<typeof showError>[0],
  oldFee: string,
  newFee: string,
): void {
  const body = { code: CommonErrorCode.EstimatedFeeChanged, data: { old_fee: oldFee, new_fee: newFee } };
  showError(root, { kind: GENERAL_JSON_RPC_ERROR, body });
}
