import { CommonErrorCode } from "api";
import BigNumber from "bignumber.js";
import { type Either, GENERAL_JSON_RPC_ERROR, success, TIMEOUT_ERROR, toFiniteBigNumber } from "common";
import { createJsonRpcTimeoutErrorMessage, type Root, showError } from "core";
import { makeObservable, observableRef, runInAction } from "mobx";

/** The details of a payment that the server needs to estimate its fee. */
export interface FeeRequest {
  currency: string;
  network: string;
  amount: string;
  addressTo: string;
  /** Whether `amount` is the whole available amount. */
  isWhole: boolean;
}

type Place = Pick<FeeRequest, "currency" | "network">;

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
  private _quoteForWhole?: Quote = undefined;
  private _wanted?: string;

  constructor(private readonly root: Pick<Root, "sentryLog" | "time" | "tovrinWalletJsonRpcClient">) {
    makeObservable<this, "_quote" | "_quoteForWhole">(this, {
      isLoading: observableRef,
      _quote: observableRef,
      _quoteForWhole: observableRef,
    });
  }

  /** `undefined` while the fees are unknown, and empty if sending is free. */
  getFees(place: Place): readonly string[] | undefined {
    return getFeesFor(place, this._quote);
  }

  /** The fees for sending the whole available amount. They can be higher than those for a small amount. */
  getFeesForWhole(place: Place): readonly string[] | undefined {
    return getFeesFor(place, this._quoteForWhole);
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
    const { currency, network, amount, addressTo, isWhole } = request;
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
    const quote = answer.success ? { request, fees, at: this.root.time.now() } : undefined;
    if (isWhole && quote) {
      runInAction(() => {
        this._quoteForWhole = quote;
      });
    }
    if (wanted === this._wanted) {
      this._publish(false, quote);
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

function getFeesFor({ currency, network }: Place, quote?: Quote): readonly string[] | undefined {
  return quote?.request.currency === currency && quote.request.network === network ? quote.fees : undefined;
}

export function getLowestFee(fees: readonly string[]): string | undefined {
  const numbers = fees.map((fee) => toFiniteBigNumber(fee)).filter((fee) => fee !== undefined);
  return numbers.length === 0 ? undefined : BigNumber.min(...numbers).toFixed();
}

export function getClosestFee(fees: readonly string[], wanted: string): string | undefined {
  const getDistance = (fee: string) => Math.abs(Number(fee) - Number(wanted));
  return [...fees].sort((a, b) => getDistance(a) - getDistance(b))[0];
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
