import BigNumber from "bignumber.js";
import { type Either, TIMEOUT_ERROR, toFiniteBigNumber } from "common";
import { createJsonRpcTimeoutErrorMessage, type Root } from "core";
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

/** The server's estimates of the network fee. There can be several, because a higher fee makes a payment faster. */
export class FeeQuotes {
  private _newestFirst: readonly Quote[] = [];
  private _pending?: FeeRequest = undefined;

  constructor(private readonly root: Pick<Root, "sentryLog" | "time" | "tovrinWalletJsonRpcClient">) {
    makeObservable<this, "_newestFirst" | "_pending">(this, {
      _newestFirst: observableRef,
      _pending: observableRef,
    });
  }

  /** Whether the answer to the latest request is still missing. */
  get isLoading(): boolean {
    return this._pending !== undefined;
  }

  /**
   * Returns the fees in the server's order. If they haven't been loaded for this amount yet, returns the latest ones for
   * another amount. `undefined` while the fees are unknown, and empty if sending is free.
   */
  getFees({ currency, network, amount }: FeeRequest): readonly string[] | undefined {
    const quotes = this._newestFirst.filter(
      ({ request }) => request.currency === currency && request.network === network,
    );
    return (quotes.find(({ request }) => request.amount === amount) ?? quotes[0])?.fees;
  }

  /** Whether the fees have been loaded recently for exactly this payment. */
  isCurrent(wanted: FeeRequest): boolean {
    return this._newestFirst.some(
      ({ request, at }) =>
        JSON.stringify(request) === JSON.stringify(wanted) && Math.abs(this.root.time.now() - at) < MAX_AGE,
    );
  }

  async load(request: FeeRequest): Promise<Either<unknown>> {
    this._setPending(request);
    const { currency, network, amount, addressTo } = request;
    const answer = await this.root.tovrinWalletJsonRpcClient.call("wallets.withdrawals.estimated_fee", {
      currency,
      network,
      options: { address_to: addressTo || null, amount },
    });
    if (answer.success) {
      const quote = { request, fees: answer.right.fees.map(({ fee }) => fee), at: this.root.time.now() };
      runInAction(() => {
        this._newestFirst = [quote, ...this._newestFirst];
      });
    } else if (answer.left.kind === TIMEOUT_ERROR) {
      this.root.sentryLog.write(
        createJsonRpcTimeoutErrorMessage("[wallets.withdrawals.estimated_fee]", { currency, network }),
      );
    }
    if (request === this._pending) {
      this._setPending(undefined);
    }
    return answer;
  }

  private _setPending(request: FeeRequest | undefined): void {
    runInAction(() => {
      this._pending = request;
    });
  }
}

export function getLowestFee(fees: readonly string[]): string | undefined {
  const numbers = fees.map((fee) => toFiniteBigNumber(fee)).filter((fee) => fee !== undefined);
  return numbers.length === 0 ? undefined : BigNumber.min(...numbers).toFixed();
}

export function getClosestFee(fees: readonly string[], wanted: string): string | undefined {
  const getDistance = (fee: string) => Math.abs(Number(fee) - Number(wanted));
  return [...fees].sort((a, b) => getDistance(a) - getDistance(b))[0];
}

/** Returns the middle fee of the server's list. If there are two in the middle, returns the second one. */
export function getRecommendedFee(fees: readonly string[]): string | undefined {
  return fees[Math.ceil((fees.length - 1) / 2)];
}
