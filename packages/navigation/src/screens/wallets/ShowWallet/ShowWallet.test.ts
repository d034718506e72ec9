import { RateHistoryPeriod } from "api";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { CurrencyBindingStateService } from "./CurrencyBindingStateService";
import { CHART_HEIGHT, readGraph, toCurrencyGraphData, toPath } from "./currencyGraph";

const HOUR = 3_600_000;
const WIDTH = 300;

function createHistory(...rates: number[]) {
  return rates.map((rate, hour) => ({ rate: String(rate), timestamp: new Date(hour * HOUR).toISOString() }));
}

it("reads rate and time from any place of the curve", () => {
  const graph = toCurrencyGraphData(createHistory(10, 30, 20), WIDTH);
  if (!graph) {
    throw new Error("No graph");
  }
  expect(toPath(graph)).toBe("M 0 110 C 75 110 75 0 150 0 C 225 0 225 55 300 55");
  expect([0, 75, 150, 300].map((x) => Math.round(readGraph(graph, x, WIDTH).rate))).toEqual([10, 20, 30, 20]);
  expect(readGraph(graph, 150, WIDTH)).toMatchObject({ y: expect.closeTo(0, 3), time: HOUR });
});

it.each([
  ["no point", [], undefined],
  ["a level rate", [5, 5, 5], CHART_HEIGHT / 2],
])("draws %s", (_, rates, y) => {
  expect(toCurrencyGraphData(createHistory(...rates), WIDTH)?.points[0]?.y).toBe(y);
});

it("shows a wallet with its graph, says what can be done with it, and offers to load again", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("demo");
  const open = async (code: string, isEmpty = false) => {
    const wallet = server
      .wallets({ account: "demo" })
      .find(({ currency, total }) => currency === code && (total === "0") === isEmpty);
    const state = new CurrencyBindingStateService(root, wallet?.id ?? "");
    state.subscribe();
    await Promise.all([state.refresh(), tick(100)]);
    return state;
  };
  const bitcoin = await open("BTC");
  expect([bitcoin.buyEnabled, bitcoin.receiveEnabled, bitcoin.sendEnabled, bitcoin.exchangeEnabled]).toEqual([
    expect.any(Boolean),
    true,
    true,
    true,
  ]);
  const month = bitcoin.rateHistory?.length;
  bitcoin.changeGraphPeriod(RateHistoryPeriod.Day);
  await tick(100);
  expect(bitcoin.rateHistory?.length).not.toBe(month);
  expect(bitcoin.addressInfo?.network).toBe("bitcoin:main");

  const empty = await open("TON", true);
  expect([empty.sendEnabled, empty.exchangeEnabled]).toEqual([false, false]);
  server.account({ account: "demo", patch: { settings: { is_suspended: true } } });
  await tick(100);
  expect([bitcoin.sendEnabled, bitcoin.exchangeEnabled, bitcoin.receiveEnabled]).toEqual([
    false,
    false,
    true,
  ]);

  server.ignoreNext("wallets.list");
  await Promise.all([bitcoin.refresh(), tick(60_000)]);
  expect(bitcoin.isTimeoutError).toBe(true);
});
