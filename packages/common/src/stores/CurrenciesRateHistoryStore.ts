/*
 * Caches the outcome of the latest rate history load under a key made of currency, fiat and
 * period. A refresh for one currency is a batch of one, so both refresh methods share the same
 * request and error handling. The batch method splits the server's answer into one result per
 * currency, publishes them to the cache and also returns them.
 */
import type { JsonRpcResult, RateHistoryPeriod, RatePoint } from "api";
import { action, makeObservable } from "mobx";
import { CANCELLATION_ERROR, type Either, error, type LoadOptions, success, UNKNOWN_ERROR } from "../basics";
import type { JsonRpcCaller } from "../connection";
import { load } from "./load";
import { ServerValueMap } from "./ServerValue";

/**
 * Exchange rates over a period. If a load fails, its error replaces the previous rates, and callers treat the error as
 * "no history".
 */
export class CurrenciesRateHistoryStoreImpl {
  private readonly _histories = new ServerValueMap<Either<RatePoint[]>>();

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable(this, { reset: action });
  }

  getLatestHistoryRes(
    code: string,
    fiat: string,
    period: RateHistoryPeriod,
  ): Either<RatePoint[]> | undefined {
    return this._histories.at(toKey(code, fiat, period)).current;
  }

  async refreshLatestHistoryRes(
    code: string,
    fiat: string,
    period: RateHistoryPeriod,
    options?: LoadOptions,
  ): Promise<Either<RatePoint[]>> {
    const [result = createMissingError(code)] = await this.refreshLatestHistoryBatched(
      new Set([code]),
      fiat,
      period,
      options,
    );
    return result;
  }

  /** Loads the histories of several currencies in one call. Returns one result per currency, in the same order. */
  async refreshLatestHistoryBatched(
    codes: ReadonlySet<string>,
    fiat: string,
    period: RateHistoryPeriod,
    options?: LoadOptions,
  ): Promise<Either<RatePoint[]>[]> {
    const currencies = [...codes];
    // Nothing to load, so no request is sent.
    if (currencies.length === 0) {
      return [];
    }
    // Publishers are created in the order of `currencies`, as are the split results, so the index
    // alone pairs them below.
    const publishers = currencies.map((code) => this._histories.at(toKey(code, fiat, period)).startLoad());
    const answer = await load(
      async (callOptions) => {
        const response = await this.root.tovrinWalletJsonRpcClient.call(
          "currencies.rates.history",
          { currencies, fiat, period },
          callOptions,
        );
        // A cancelled call remains a failure of the whole load. Other failures are wrapped as a
        // success that holds one error per currency, so they reach the publishing callback and
        // replace the cached rates.
        return !response.success && response.left.kind === CANCELLATION_ERROR
          ? response
          : success(splitByCurrency(response, currencies));
      },
      (histories) => {
        for (const [index, history] of histories.entries()) {
          publishers[index]?.(history);
        }
      },
      options,
    );
    // A failure of the load as a whole is repeated for each currency, which keeps the promised
    // number of results.
    return answer.success ? answer.right : currencies.map(() => answer);
  }

  reset(): void {
    this._histories.reset();
  }
}

function toKey(code: string, fiat: string, period: RateHistoryPeriod): string {
  return `${code}/${fiat}/${period}`;
}

function splitByCurrency(
  response: Either<JsonRpcResult<"currencies.rates.history">>,
  currencies: readonly string[],
): Either<RatePoint[]>[] {
  if (!response.success) {
    return currencies.map(() => response);
  }
  // Looking items up by currency makes the server's order irrelevant. If A and B are requested and
  // the answer contains only B, the result is an error for A followed by B's points.
  const histories = new Map(response.right.items.map(({ currency, points }) => [currency, points]));
  return currencies.map((code) => {
    const points = histories.get(code);
    return points ? success(points) : createMissingError(code);
  });
}

function createMissingError(code: string): Either<RatePoint[]> {
  return error({ kind: UNKNOWN_ERROR, description: `No rate history is available for ${code}` });
}
