/*
 * Measures how the time to refresh the wallet list grows when the number of wallets doubles. Each
 * `App` connects the stores to a caller that answers from a table in memory, so no network time is
 * counted. `run` refreshes an app of 1,000 wallets and one of 2,000 in turn, with a new rate in
 * each round, and reports the median ratio of the two times. Linear work gives a ratio of about 2
 * and quadratic work about 4, so the limit of 3 tells them apart.
 */
import type { CryptoCurrency, JsonRpcMethod, JsonRpcMethods, Wallet } from "api";
import {
  CurrenciesRateHistoryStoreImpl,
  CurrenciesRateStoreService,
  CurrencyStoreImpl,
  ErrorRepositoryImpl,
  FlashMessageImpl,
  FULFILLED,
  type JsonRpcCaller,
  LastTransactionStoreService,
  success,
  TimeImpl,
  toISODateString,
  WalletStoreService,
  WalletsBalanceHistoryStoreImpl,
} from "common";
import type { AccountInfo, TemplateTable } from "core";
import { type AggregationItem, WalletsStateImpl, WalletTransactionsRequestHelperImpl } from "core/wallets";
import { autorun } from "mobx";
import type { Result } from "../main";
import { median } from "../median";

const ROWS_ON_SCREEN = 12;
const HOUR = 3_600_000;

type Answers = { [M in JsonRpcMethod]?: JsonRpcMethods[M]["result"] };

/**
 * Returns the server's answers for `count` wallets. Each wallet has its own currency, so that there is as much to load
 * as possible.
 */
function createAnswers(count: number, rate: string): Answers {
  const codes = Array.from({ length: count }, (_, index) => `C${index}`);
  const timestamp = toISODateString(Date.now() - HOUR);
  // The points are 20 hours apart and the oldest comes first: index 0 lies 31 × 20 = 620 hours
  // back, index 29 lies 40 hours back.
  const points = Array.from({ length: 30 }, (_, index) => ({
    rate: String(100 + index),
    timestamp: toISODateString(Date.now() - (31 - index) * 20 * HOUR),
  }));
  const getRates = (to: string) => codes.map((from) => ({ from, to, rate, last_updated: timestamp }));
  return {
    "currencies.crypto.list": codes.map((code) => ({ code, name: code, options: {} }) as CryptoCurrency),
    "currencies.fiat.list": [{ code: "USD", name: "US Dollar" }],
    "wallets.balance_history": { items: [{ amount: 1, timestamp }] },
    "wallets.list": codes.map(
      (currency, index): Wallet => ({
        id: `W${index}`,
        currency,
        total: `${index}.5`,
        is_visible: true,
        addresses: [],
      }),
    ),
    "wallets.transactions": { items: [], total: 0 },
    "currencies.rates.get": { items: [...getRates("C0"), ...getRates("USD")] },
    "currencies.rates.history": { items: codes.map((currency) => ({ currency, points })) },
  };
}

/**
 * Both base currencies have to match a target in `createAnswers`, which only has rates to `C0` and
 * `USD`.
 */
const ACCOUNT = { base_crypto: "C0", base_fiat: "USD" } as AccountInfo;

/** The wallet list with its stores, and a server that answers immediately. */
class App {
  readonly accountStore = { state: { status: FULFILLED, result: ACCOUNT }, account: ACCOUNT } as const;
  readonly errorRepository = new ErrorRepositoryImpl();
  readonly time = new TimeImpl();
  readonly flashMessage = new FlashMessageImpl();
  readonly translation = { templates: {} as TemplateTable };
  readonly jsonKeyValueStore = { get: async () => success(undefined), set: async () => success() };
  readonly tovrinWalletJsonRpcServer = { notification: () => () => {} };
  readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
  /**
   * The stores below get the app itself as their dependencies. Fields are initialized from top to
   * bottom and the client is only assigned in the constructor, so a store's constructor can't use
   * the client or any field further down yet.
   */
  readonly walletTransactionsRequestHelper = new WalletTransactionsRequestHelperImpl(this);
  readonly walletStore = new WalletStoreService(this);
  readonly walletsBalanceHistoryStore = new WalletsBalanceHistoryStoreImpl(this);
  readonly currenciesRateStore = new CurrenciesRateStoreService(this);
  readonly currencyStore = new CurrencyStoreImpl(this);
  readonly currenciesRateHistoryStore = new CurrenciesRateHistoryStoreImpl(this);
  readonly lastTransactionStore = new LastTransactionStoreService<AggregationItem>(this);
  readonly walletsState = new WalletsStateImpl(this);

  private _answers: Partial<Record<string, unknown>> = {};

  constructor(private readonly _count: number) {
    // Looks up the table at the time of the call, so `refresh` can replace all answers at once. A
    // method that isn't in the table succeeds with `undefined`.
    const call = async (method: string) => success(this._answers[method]);
    this.tovrinWalletJsonRpcClient = { call: call as JsonRpcCaller["call"] };
    // Read what the screen renders: the total and the first rows.
    autorun(() => {
      // MobX runs this again when something it has read changes, which keeps the derived values in
      // use as a mounted screen would. There may be no wallets before the first refresh, hence the
      // empty fallback.
      this.walletsState.getTotal();
      for (const row of this.walletsState.getWallets()?.slice(0, ROWS_ON_SCREEN) ?? []) {
        row.getFiatValue();
        row.getRateHistory();
      }
    });
  }

  /** Refreshes the wallet list after all rates have changed, and returns how many milliseconds that took. */
  async refresh(rate: string): Promise<number> {
    // Building the answers takes time that grows with the count too, so it happens before the
    // clock starts.
    this._answers = createAnswers(this._count, rate);
    const start = performance.now();
    await this.walletsState.refresh();
    return performance.now() - start;
  }
}

/** Compares refreshing 2,000 wallets with refreshing 1,000. */
export async function run(): Promise<Result[]> {
  const [thousand, twoThousand] = [new App(1000), new App(2000)];
  const ratios: number[] = [];
  for (let round = 1; round <= 60; round += 1) {
    const single = await thousand.refresh(String(round));
    ratios.push((await twoThousand.refresh(String(round))) / single);
    // The totals 0.5, 1.5, … 1999.5 add up to 2,000,000, and each currency is worth `round`
    // dollars. In round 3 the sum has to be 6,000,000. Any other total means that the refresh
    // didn't do the work that was timed.
    if (twoThousand.walletsState.getTotal()?.fiatValue !== String(2_000_000 * round)) {
      throw new Error("The wallets have not been loaded");
    }
  }
  // Leaves out the first 10 ratios, while the engine is still optimizing the code. The median uses
  // the other 50.
  const warmUp = 10;
  return [
    {
      name: "wallets: refreshing 2,000 of them, compared to 1,000",
      ratio: median(ratios.slice(warmUp)),
      limit: 3,
    },
  ];
}
