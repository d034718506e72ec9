import type { Rate } from "api";
import { action, makeObservable } from "mobx";
import { type Either, error, type LoadOptions, success, UNKNOWN_ERROR } from "../basics";
import type { JsonRpcCaller } from "../connection";
import { load } from "./load";
import { ServerValueMap } from "./ServerValue";

interface Pair {
  from: string;
  to: string;
}

export class CurrenciesRateStoreService {
  /** `null` if the server has no rate. */
  private readonly _rates = new ServerValueMap<Rate | null>();

  constructor(private readonly root: { readonly tovrinWalletJsonRpcClient: JsonRpcCaller }) {
    makeObservable(this, { reset: action });
  }

  /** A no-op, because screens load the rates that they show. */
  subscribe(): void {}

  getRate(from: string, to: string): Rate | undefined {
    return this._rates.at(toKey({ from, to })).current ?? undefined;
  }

  /** Whether the server has answered a request for this rate, even if it has no such rate. */
  isRateKnown(from: string, to: string): boolean {
    return this._rates.at(toKey({ from, to })).current !== undefined;
  }

  async refreshRate(from: string, to: string, options?: LoadOptions): Promise<Either<Rate>> {
    const [result = createMissingError({ from, to })] = await this.batchRefreshRates([{ from, to }], options);
    return result;
  }

  /** Loads several rates in one call. Returns one result per pair, in the same order. */
  async batchRefreshRates(pairs: readonly Pair[], options?: LoadOptions): Promise<Either<Rate>[]> {
    if (pairs.length === 0) {
      return [];
    }
    const asked = new Map(pairs.map(({ from, to }) => [toKey({ from, to }), { from, to }]));
    const publishers = new Map(Array.from(asked.keys(), (key) => [key, this._rates.at(key).startLoad()]));
    const answer = await load(
      (callOptions) =>
        this.root.tovrinWalletJsonRpcClient.call(
          "currencies.rates.get",
          { pairs: [...asked.values()] },
          callOptions,
        ),
      ({ items }) => {
        for (const rate of items) {
          publishers.get(toKey(rate))?.(rate);
        }
        for (const [key, publish] of publishers) {
          // If a pair is missing from the answer, keep its old rate. If there is no old rate, store `null`.
          publish(this._rates.at(key).current ?? null);
        }
      },
      options,
    );
    if (!answer.success) {
      return pairs.map(() => answer);
    }
    const rates = new Map(answer.right.items.map((rate) => [toKey(rate), rate]));
    return pairs.map((pair) => {
      const rate = rates.get(toKey(pair));
      return rate ? success(rate) : createMissingError(pair);
    });
  }

  reset(): void {
    this._rates.reset();
  }
}

function toKey({ from, to }: Pair): string {
  return `${from}/${to}`;
}

function createMissingError({ from, to }: Pair): Either<Rate> {
  return error({ kind: UNKNOWN_ERROR, description: `No exchange rate is available from ${from} to ${to}` });
}
