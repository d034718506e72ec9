/*
 * Tests the pairing of currencies with wallets, and the loading behaviour that pickers inherit
 * from CurrencyPickerState. The pairing tests use bare objects, while the picker tests run a
 * minimal subclass against a test root with a simulated server and clock. Charts and rates load
 * only after a picker has been subscribed, activated and refreshed, so each test picks the order
 * of these calls that it needs.
 */
import type { CryptoCurrency, Wallet } from "api";
import { computed, makeObservable } from "mobx";
import { describe, expect, it } from "vitest";
import { createTestRoot } from "../../testing";
import {
  CurrencyPickerState,
  type CurrencyWalletPair,
  getCurrencyWalletPairsForAllCurrencies,
  getCurrencyWalletPairsForUserWallets,
} from ".";

const currencies = ["BTC", "ETH", "TON"].map((code) => ({ code }) as CryptoCurrency);
const wallet = (id: string, currency: string, is_visible = true) => ({ id, currency, is_visible }) as Wallet;
/**
 * Writes a pair as code and wallet id, such as "BTC:2", or "BTC:-" for a currency without a
 * wallet.
 */
const write = (pairs: CurrencyWalletPair[]) => pairs.map(([{ code }, own]) => `${code}:${own?.id ?? "-"}`);

describe("the list of currencies with the user's wallets", () => {
  // In the last row, BTC is first in the currency list, so wallets 2 and 4 precede wallet 1 in TON
  // and keep their own order. Wallet 3 is dropped because no currency has the code "OLD".
  it.each<[string, Wallet[], own: string[], others: string[]]>([
    ["contains all currencies if the user has no wallets", [], [], ["BTC:-", "ETH:-", "TON:-"]],
    ["also contains hidden wallets", [wallet("1", "ETH", false)], ["ETH:1"], ["BTC:-", "TON:-"]],
    [
      "starts with the wallets in popular currencies, and leaves out unknown currencies",
      [wallet("1", "TON"), wallet("2", "BTC"), wallet("3", "OLD"), wallet("4", "BTC")],
      ["BTC:2", "BTC:4", "TON:1"],
      ["ETH:-"],
    ],
  ])("%s", (_title, wallets, own, others) => {
    expect(write(getCurrencyWalletPairsForUserWallets(currencies, wallets))).toEqual(own);
    expect(write(getCurrencyWalletPairsForAllCurrencies(currencies, wallets))).toEqual([...own, ...others]);
  });
});

class AllWallets extends CurrencyPickerState {
  constructor(root: ConstructorParameters<typeof CurrencyPickerState>[0]) {
    super(root);
    makeObservable(this, { currencies: computed });
  }

  get currencies() {
    return this._toItems(getCurrencyWalletPairsForUserWallets);
  }
}

describe("a currency picker", () => {
  it("loads charts and prices only if the rows have room for them", async () => {
    const { root, signIn, tick } = await createTestRoot();
    await signIn("demo");
    const state = new AllWallets(root);
    const stop = state.subscribe();
    const load = state.manualRefresh();
    expect([state.getIsRefreshing(), state.currencies]).toEqual([true, undefined]);
    await tick(1000);
    await load;
    // This row is kept and read again after the charts have loaded. Its getters look up the stores
    // on every call, so it shows new data without being created anew.
    const [bitcoin] = state.currencies ?? [];
    expect(state.getIsRefreshing()).toBe(false);
    expect([bitcoin?.cryptoCurrency.code, bitcoin?.getChartData()]).toEqual(["BTC", undefined]);

    state.activateRateHistoryLoad();
    await tick(1000);
    expect(bitcoin?.getChartData()?.length).toBeGreaterThan(1);
    expect([bitcoin?.getDiff(), bitcoin?.getRate()]).not.toContain(undefined);
    stop();
  });

  it("doesn't show a price until the price's currency is known", async () => {
    const { root, server, signIn, tick } = await createTestRoot();
    await signIn("demo");
    const state = new AllWallets(root);
    const stop = state.subscribe();
    state.activateRateHistoryLoad();
    server.failNext("currencies.fiat.list");
    await state.refresh();
    await tick(1000);
    // Gives undefined both when there is no row and when a row has no price yet.
    const getPrice = () => [state.currencies?.[0]?.getRate(), state.currencies?.[0]?.getFiatCurrency()?.code];
    expect(getPrice()).toEqual([undefined, undefined]);
    await state.refresh();
    expect(getPrice()).toEqual([expect.any(String), "USD"]);
    stop();
  });

  it("offers to retry after a timeout, and after other errors only if there is no list to show", async () => {
    const { root, server, signIn, finish } = await createTestRoot();
    await signIn("demo");
    const state = new AllWallets(root);
    // Returns whether a retry is offered, whether there is a list, and whether loading is still
    // running.
    const load = async () => {
      await finish(state.refresh(), 60_000);
      return [state.loadFailureFlag.isTimeoutError, state.currencies !== undefined, state.getIsLoading()];
    };
    server.failNext("wallets.list");
    expect(await load()).toEqual([true, false, false]);
    expect(await load()).toEqual([false, true, false]);
    // The wallets from the previous load are still there, so an ordinary error stays hidden. The
    // unanswered request below ends in a timeout, which is reported despite the list.
    server.failNext("wallets.list");
    expect(await load()).toEqual([false, true, false]);
    server.ignoreNext("wallets.list");
    expect(await load()).toEqual([true, true, false]);
  });
});
