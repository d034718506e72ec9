import { pathToFileURL } from "node:url";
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

const ROWS_ON_SCREEN = 12;
const HOUR = 3_600_000;

type Answers = { [M in JsonRpcMethod]?: JsonRpcMethods[M]["result"] };

/** Every wallet has a currency of its own: there is no more to load for a user. */
function createAnswers(count: number): Answers {
  const codes = Array.from({ length: count }, (_, index) => `C${index}`);
  const timestamp = toISODateString(Date.now() - HOUR);
  const points = Array.from({ length: 30 }, (_, index) => ({
    rate: String(100 + index),
    timestamp: toISODateString(Date.now() - (31 - index) * 20 * HOUR),
  }));
  const getRates = (to: string) => codes.map((from) => ({ from, to, rate: "1.25", last_updated: timestamp }));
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

/** The wallet list with its stores, and a server that answers at once. */
class App {
  readonly accountStore = {
    state: { status: FULFILLED, result: { base_crypto: "C0", base_fiat: "USD" } as AccountInfo },
  } as const;
  readonly errorRepository = new ErrorRepositoryImpl();
  readonly time = new TimeImpl();
  readonly flashMessage = new FlashMessageImpl();
  readonly translation = { templates: {} as TemplateTable };
  readonly jsonKeyValueStore = { get: async () => success(undefined), set: async () => success() };
  readonly tovrinWalletJsonRpcServer = { notification: () => () => {} };
  readonly tovrinWalletJsonRpcClient: JsonRpcCaller;
  readonly walletTransactionsRequestHelper = new WalletTransactionsRequestHelperImpl(this);
  readonly walletStore = new WalletStoreService(this);
  readonly walletsBalanceHistoryStore = new WalletsBalanceHistoryStoreImpl(this);
  readonly currenciesRateStore = new CurrenciesRateStoreService(this);
  readonly currencyStore = new CurrencyStoreImpl(this);
  readonly currenciesRateHistoryStore = new CurrenciesRateHistoryStoreImpl(this);
  readonly lastTransactionStore = new LastTransactionStoreService<AggregationItem>(this);
  readonly walletsState = new WalletsStateImpl(this);

  constructor(count: number) {
    const texts = new Map(
      Object.entries(createAnswers(count)).map(([method, answer]) => [method, JSON.stringify(answer)]),
    );
    const answer = async (method: string) => success(JSON.parse(texts.get(method) ?? "{}"));
    this.tovrinWalletJsonRpcClient = { call: answer as JsonRpcCaller["call"] };
    // What the screen draws: the totals and the first rows.
    autorun(() => {
      this.walletsState.getTotal();
      for (const row of this.walletsState.getWallets()?.slice(0, ROWS_ON_SCREEN) ?? []) {
        row.getFiatValue();
        row.getRateHistory();
      }
    });
  }
}

async function time(app: App): Promise<number> {
  const start = performance.now();
  await app.walletsState.refresh();
  return performance.now() - start;
}

function median(values: number[]): number {
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;
}

/** Loading all that the wallet list shows, for twice as many wallets. */
export async function run(): Promise<{ name: string; ratio: number; limit: number }[]> {
  const ratios: number[] = [];
  for (let round = 0; round < 40; round += 1) {
    const [thousand, twoThousand] = [new App(1000), new App(2000)];
    const single = await time(thousand);
    ratios.push((await time(twoThousand)) / single);
    if (twoThousand.walletsState.getTotal()?.fiatValue !== "2500000") {
      throw new Error("The wallets were not loaded");
    }
  }
  const warmUp = 10;
  return [
    { name: "refreshing 2,000 wallets against 1,000", ratio: median(ratios.slice(warmUp)), limit: 2.2 },
  ];
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  void run().then(console.log);
}
