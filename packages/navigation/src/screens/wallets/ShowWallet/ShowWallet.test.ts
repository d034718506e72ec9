/*
 * Tests the graph's calculations as plain functions, and `CurrencyBindingStateService` against the
 * test server of `createTestRoot`. The service tests sign in through `openWallets`, open a wallet
 * by its currency code and then read the state's fields. Failures are armed on the server before
 * the request that should meet them, and time moves through `tick`.
 */
import { type CryptoOptions, RateHistoryPeriod } from "api";
import { DepositType } from "core";
import { createTestRoot } from "core/testing";
import { expect, it, onTestFinished } from "vitest";
import { CurrencyBindingStateService } from "./CurrencyBindingStateService";
import { CHART_HEIGHT, getRateAndTimeAt, toCurrencyGraphData, toSvgPath } from "./currencyGraph";

const HOUR = 3_600_000;
const WIDTH = 300;

/**
 * Places the rates one hour apart, starting at the epoch, so the index of a rate is also its hour.
 */
function createHistory(...rates: number[]) {
  return rates.map((rate, hour) => ({ rate: String(rate), timestamp: new Date(hour * HOUR).toISOString() }));
}

// The rates 10, 30 and 20 lie at x = 0, 150 and 300. With 10 at the bottom (110) and 30 at the top
// (0), 20 is halfway at 55.
it("returns the rate and the time at any position of the graph", () => {
  const graph = toCurrencyGraphData(createHistory(10, 30, 20), WIDTH);
  if (!graph) {
    throw new Error("There is no graph");
  }
  expect(toSvgPath(graph)).toBe("M 0 110 C 75 110 75 0 150 0 C 225 0 225 55 300 55");
  // At x = 75 the curve is halfway between the first two points, so the rate is 30 - 0.5 * 20 =
  // 20. Rounding is needed because the position on the curve is found by repeated halving, which
  // only comes close.
  expect([0, 75, 150, 300].map((x) => Math.round(getRateAndTimeAt(graph, x, WIDTH).rate))).toEqual([
    10, 20, 30, 20,
  ]);
  expect(getRateAndTimeAt(graph, 150, WIDTH).time).toBe(HOUR);
});

// Equal rates leave no range to scale by, so each point gets the middle of the chart: (1 - 0.5) *
// 110 = 55.
it.each([
  ["no graph for an empty history", [], undefined],
  ["a horizontal line for a constant rate", [5, 5, 5], CHART_HEIGHT / 2],
])("draws %s", (_, rates, y) => {
  expect(toCurrencyGraphData(createHistory(...rates), WIDTH)?.points[0]?.y).toBe(y);
});

async function openWallets(user: string) {
  const app = await createTestRoot();
  await app.signIn(user);
  // Runs both at once, because a request that gets no answer settles only as time passes. Awaiting
  // the refresh before the tick would block such a test.
  const load = (state: CurrencyBindingStateService) => Promise.all([state.refresh(), app.tick(60_000)]);
  const open = async (code: string) => {
    const wallet = app.server.wallets({ account: user }).find(({ currency }) => currency === code);
    const state = new CurrencyBindingStateService(app.root, wallet?.id ?? "");
    // `subscribe` returns the function that ends the subscription, so each opened state stays
    // subscribed until its test finishes.
    onTestFinished(state.subscribe());
    await load(state);
    return state;
  };
  return { ...app, open, load };
}

it("shows a wallet with its graph and the available actions", async () => {
  const { server, open, tick } = await openWallets("demo");
  const getActions = ({ receiveEnabled, sendEnabled, exchangeEnabled }: CurrencyBindingStateService) => [
    receiveEnabled,
    sendEnabled,
    exchangeEnabled,
  ];
  const bitcoin = await open("BTC");
  expect(getActions(bitcoin)).toEqual([true, true, true]);
  // Kept before the period changes, because the same state object then replaces its history.
  const month = bitcoin.rateHistory?.length;
  bitcoin.changeGraphPeriod(RateHistoryPeriod.Day);
  await tick(100);
  expect(bitcoin.rateHistory?.length).not.toBe(month);
  expect(getActions(await open("TON"))).toEqual([true, false, false]);

  // There is no `load` after this patch: the open state has to pick up the suspension by itself.
  // Receiving stays possible, while sending and exchanging don't.
  server.account({ account: "demo", patch: { settings: { is_suspended: true } } });
  await tick(100);
  expect(getActions(bitcoin)).toEqual([true, false, false]);
});

it("shows no price while the user's fiat currency is unknown", async () => {
  const { server, open, load } = await openWallets("demo");
  // Fails one request only, so the `load` further down succeeds and the price appears.
  server.failNext("currencies.fiat.list");
  const state = await open("BTC");
  expect([state.baseFiatRate, state.baseFiatValue]).toEqual([undefined, undefined]);
  await load(state);
  expect([state.baseFiatRate, state.baseFiatCurrency?.code]).toEqual([expect.any(String), "USD"]);
});

it("requests the rate and its history only once each time a wallet opens", async () => {
  const { server, open } = await openWallets("demo");
  for (const times of [1, 2]) {
    // The first state is still subscribed when the second one opens, and the calls add up: 2 after
    // the first round, 4 after the second. An extra request from either state would break the
    // count.
    await open("BTC");
    const methods = server.calls().map(({ name }) => name);
    expect(methods.filter((name) => name.startsWith("currencies.rates."))).toHaveLength(2 * times);
  }
});

it.each(["wallets.list", "currencies.crypto.list", "currencies.rates.get", "currencies.rates.history"])(
  "offers to load again if the server doesn't answer %s",
  async (method) => {
    const { server, open, load } = await openWallets("demo");
    server.ignoreNext(method);
    const wallet = await open("BTC");
    expect(wallet.isTimeoutError).toBe(true);
    await load(wallet);
    expect(wallet.isTimeoutError).toBe(false);
  },
);

// A rejected request sets the same flag as one that is never answered.
it("offers to load again if the server rejects the request for the wallets", async () => {
  const { server, open, load } = await openWallets("demo");
  server.failNext("wallets.list");
  const wallet = await open("BTC");
  expect(wallet.isTimeoutError).toBe(true);
  await load(wallet);
  expect([wallet.isTimeoutError, wallet.crypto?.code]).toEqual([false, "BTC"]);
});

it("creates an address on the currency's default network if the wallet has no address there", async () => {
  const { root, server, open, load, tick } = await openWallets("demo");
  const wallet = await open("USDT");
  // Patches the options the client currently holds and reloads, so successive changes build on
  // each other.
  const change = async (options: Partial<CryptoOptions>) => {
    const currencies = (root.currencyStore.getCryptoCurrencies() ?? []).map((currency) =>
      currency.code === "USDT" ? { ...currency, options: { ...currency.options, ...options } } : currency,
    );
    server.config({ currencies });
    await load(wallet);
  };
  expect(wallet.addressInfo?.network).toBe("ethereum:main");
  await change({ incoming: false });
  expect(wallet.addressInfo).toBeUndefined();
  await change({ incoming: true, default_network: "bsc:main", currencies_out: [] });
  expect([wallet.addressInfo, wallet.sendEnabled]).toEqual([undefined, false]);

  const receive = async () => {
    const open = () => wallet.prepareReceiveParams(DepositType.Receive);
    // Two calls at once stand for a double tap: the second gets `undefined`, so only one screen
    // can open.
    const [first, second] = await Promise.all([open(), open(), tick(1000)]);
    expect(second).toBeUndefined();
    return first;
  };
  // The failed attempt must report an error and leave the way free for the next one, which creates
  // the address.
  server.failNext("wallets.addresses.create");
  expect(await receive()).toBeUndefined();
  expect(root.flashMessage.getMessages()).toMatchObject([{ variant: "danger" }]);
  expect(await receive()).toMatchObject({
    addressNetwork: "bsc:main",
    address: wallet.addressInfo?.address,
  });
});
