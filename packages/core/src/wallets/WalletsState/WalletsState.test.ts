/*
 * Checks `WalletsStateImpl` as part of a complete app root that talks to a simulated server. Each
 * test signs in through `openWalletList`, changes balances, rates or answers on the server, and
 * then reads the totals and rows that the state calculates from the stores. Data reaches the
 * stores either through an explicit `refresh` or through server events. Calls to `tick` let
 * pending requests, timeouts and retries proceed, so their place between the other steps matters.
 * Where the number of updates counts, an `autorun` records each one.
 */
import type { JsonRpcMethod } from "api";
import { autorun } from "mobx";
import { expect, it, vi } from "vitest";
import { createTestRoot } from "../../testing";

/**
 * Signs in to an app whose prices are fixed, so that the tests can state exact totals. `walletIds`
 * holds one id per currency. If an account has two wallets with the same coin, as "demo" has for
 * BTC, the later one wins, so the tests that need ids use "Ann", who has one wallet each for BTC,
 * ETH and USDT.
 */
async function openWalletList(user: string) {
  const app = await createTestRoot();
  app.server.config({ rates: { BTC: 50_000, ETH: 2_000, USDT: 1 } });
  await app.signIn(user);
  const { walletsState } = app.root;
  const walletIds = Object.fromEntries(
    app.server.wallets({ account: user }).map(({ currency, id }) => [currency, id]),
  );
  const count = (method: JsonRpcMethod) => app.server.calls(method).length;
  return { ...app, walletsState, walletIds, count };
}

it("adds up the value of the visible wallets", async () => {
  const { server, walletsState, walletIds } = await openWalletList("Ann");
  server.deposit({ wallet_id: walletIds.BTC ?? "", amount: "0.1" });
  server.deposit({ wallet_id: walletIds.ETH ?? "", amount: "0.5" });
  // Both are `undefined` rather than empty or 0, because nothing has been loaded yet, even though
  // the server already has the deposits.
  expect([walletsState.getTotal(), walletsState.getWallets()]).toEqual([undefined, undefined]);

  await walletsState.refresh();
  // 0.1 BTC is worth 5000 and 0.5 ETH is worth 1000. In BTC, one ETH is 2000 / 50000 = 0.04, which
  // makes 0.1 + 0.5 × 0.04 = 0.12.
  expect(walletsState.getTotal()).toMatchObject({ fiatValue: "6000", cryptoValue: "0.12" });
  // The state itself appends this entry to the server's history, from the current total and the
  // app's clock.
  expect(walletsState.getTotal()?.getBalanceHistory()?.at(-1)).toEqual({
    amount: 6000,
    timestamp: "2025-01-15T12:00:00.000Z",
  });
  expect(walletsState.getTotal()?.getLastTransaction()).toMatchObject({ currencyCode: "ETH", amount: "0.5" });
  expect(
    walletsState.getWallets()?.map((row) => [row.cryptoCurrencyCode, row.cryptoValue, row.getFiatValue()]),
  ).toEqual([
    ["BTC", "0.1", "5000"],
    ["ETH", "0.5", "1000"],
    ["USDT", "0", "0"],
  ]);
  expect(walletsState.getWallets()?.[0]?.getRateHistory()?.at(-1)?.rate).toBe("50000");
});

it("doesn't show a total of 0 if the price of the user's only coin is unknown", async () => {
  const { server, walletsState, walletIds } = await openWalletList("Ann");
  server.config({ rates: { ETH: null } });
  server.deposit({ wallet_id: walletIds.ETH ?? "", amount: "1" });
  await walletsState.refresh();
  // The total object exists, because the rates count as loaded even if the server has none for
  // ETH. Only its values are missing: the sum gets one amount, which is unknown. Without any
  // funded wallet, the sum would be "0".
  expect(walletsState.getTotal()).toMatchObject({ fiatValue: undefined, cryptoValue: undefined });
  server.deposit({ wallet_id: walletIds.BTC ?? "", amount: "0.1" });
  await walletsState.refresh();
  // Now one of two amounts is known, so the total counts the 0.1 BTC and leaves out the ETH.
  expect(walletsState.getTotal()).toMatchObject({ fiatValue: "5000", cryptoValue: "0.1" });
});

it("shows the total in the user's fiat currency even if their main coin has no price", async () => {
  const { server, walletsState, walletIds } = await openWalletList("Ann");
  server.config({ rates: { BTC: null } });
  server.deposit({ wallet_id: walletIds.ETH ?? "", amount: "1" });
  await walletsState.refresh();
  // The two totals are independent. The ETH has a price in dollars, but without a BTC price it
  // can't be converted to BTC.
  expect(walletsState.getTotal()).toMatchObject({ fiatValue: "2000", cryptoValue: undefined });
});

it("doesn't show the old balance history after the user has changed their fiat currency", async () => {
  const { root, server, tick, until, walletsState } = await openWalletList("demo");
  await walletsState.refresh();
  const getAmounts = () =>
    walletsState
      .getTotal()
      ?.getBalanceHistory()
      ?.map(({ amount }) => amount) ?? [];
  const dollars = getAmounts()[0];
  // Load the euro rates in advance. The total is `undefined` until the rates of all wallets are
  // known in the new currency, and then the wait below for a total in EUR couldn't end. TRX is
  // needed too, although "demo" has no visible row for it.
  await root.currenciesRateStore.batchRefreshRates(
    ["BTC", "ETH", "USDT", "ZRQ", "TON", "TRX"].map((from) => ({ from, to: "EUR" })),
  );
  const answer = server.hold("wallets.balance_history");
  const outdated = walletsState.refresh();
  // Let the request for the history go out while the account still uses dollars.
  await tick(0);
  server.account({ account: "demo", patch: { base_fiat: "EUR" } });
  await until(() => walletsState.getTotal()?.getFiatCurrency()?.code === "EUR");
  expect(getAmounts()).toEqual([]);
  answer();
  await outdated;
  // The answer that was held back belongs to the request from before the change, so it must not
  // bring the dollar amounts back.
  expect(getAmounts()).toEqual([]);
  await walletsState.refresh();
  // If the first load had produced no amounts, the fallback of 0 would make this comparison fail
  // instead of hiding the problem.
  expect(getAmounts()[0]).toBeLessThan(dollars ?? 0);
});

it("hides prices and the total until the fiat currency has been loaded", async () => {
  const { server, walletsState } = await openWalletList("demo");
  server.failNext("currencies.fiat.list");
  // A failed currency request doesn't end the load. The wallets still arrive, but without a fiat
  // currency there is nothing to convert them to.
  await walletsState.refresh();
  const getFirst = () => walletsState.getWallets()?.[0];
  expect([getFirst()?.getCryptoRate(), getFirst()?.getFiatValue(), walletsState.getTotal()]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  await walletsState.refresh();
  expect([getFirst()?.getCryptoRate(), walletsState.getTotal()?.getFiatCurrency()?.code]).toEqual([
    "50000",
    "USD",
  ]);
});

it("shows the wallets before their prices have been loaded", async () => {
  const { server, tick, walletsState, count } = await openWalletList("Ann");
  const answer = server.hold("currencies.fiat.list");
  // This answer is never released, so the rows checked at the end can't depend on prices. For the
  // same reason, the test can't wait for `refresh` to finish.
  server.hold("currencies.rates.get");
  void walletsState.refresh();
  await tick(0);
  // The wallets are requested before the fiat currencies have been answered, so a slow currency
  // list doesn't delay them.
  expect(count("wallets.list")).toBe(1);
  answer();
  await tick(0);
  expect(walletsState.getWallets()).toHaveLength(3);
});

it("updates only one row and the total when the balance of one wallet changes", async () => {
  const { server, tick, walletsState, walletIds } = await openWalletList("Ann");
  await walletsState.refresh();
  const totals: (string | undefined)[] = [];
  // `autorun` runs once immediately, which gives the first entry, "0".
  const stop = autorun(() => totals.push(walletsState.getTotal()?.fiatValue));
  const before = walletsState.getWallets();
  server.deposit({ wallet_id: walletIds.ETH ?? "", amount: "0.5" });
  await tick(0);
  const after = walletsState.getWallets();
  expect(totals).toEqual(["0", "1000"]);
  // Compares rows by identity. Rows are cached per wallet object, so a wallet that hasn't changed
  // keeps its row, and only the ETH wallet gets a new one.
  expect(after?.map((row, index) => row === before?.[index])).toEqual([true, false, true]);
  stop();
});

it("requests each exchange rate only once, even if the user has several wallets with the same coin", async () => {
  const { server, walletsState } = await openWalletList("demo");
  await walletsState.refresh();
  const codes = walletsState.getWallets()?.map((row) => row.cryptoCurrencyCode);
  expect(codes).toEqual(["BTC", "BTC", "ETH", "USDT", "TON", "ZRQ"]);
  const rates = server.calls("currencies.rates.get")[0]?.params;
  const currencies = ["BTC", "ETH", "USDT", "ZRQ", "TON", "TRX"];
  // Two target currencies times six coins make 12 pairs, although there are two BTC wallets. TRX
  // is included without being in the list above, because the total waits for the rates of hidden
  // wallets too.
  expect(rates).toEqual({
    pairs: ["BTC", "USD"].flatMap((to) => currencies.map((from) => ({ from, to }))),
  });
});

it("hides empty wallets if the user has chosen this, unless all wallets are empty", async () => {
  const { device, restart, server, walletsState, walletIds } = await openWalletList("Ann");
  expect(walletsState.walletsFilterOption).toBe("unset");
  await walletsState.refresh();
  expect(walletsState.walletsFilterOption).toBe("all");

  walletsState.walletsFilterOption = "positive_funds";
  // No wallet has funds yet, so the filter would leave an empty list. All three wallets stay
  // visible although the option is set.
  expect(walletsState.isWalletsFilterAvailable).toBe(false);
  expect(walletsState.getWallets()).toHaveLength(3);
  server.deposit({ wallet_id: walletIds.ETH ?? "", amount: "0.5" });
  // Writes zero as "0.00000000", so that the filter only works if it compares numbers and not
  // strings.
  const answer = server
    .wallets({ account: "Ann" })
    .map((wallet) => ({ ...wallet, total: Number(wallet.total).toFixed(8) }));
  server.fault({ target: "wallets.list", kind: "answer", answer });
  await walletsState.refresh();
  expect(walletsState.getWallets()?.map((row) => row.cryptoCurrencyCode)).toEqual(["ETH"]);

  const next = await restart();
  await next.until(() => next.root.appStateHelper.isReadyToMakeRequests);
  // While the stored choice can't be read, the option must stay "unset". Falling back to "all"
  // would also store "all", and the user's choice would be lost.
  device.preferences.failure = { kind: "KEY_VALUE_STORE_GET_ERROR" };
  await next.root.walletsState.refresh();
  // With the filter, only the ETH row would be left, so three rows show that the choice hasn't
  // been applied.
  expect(next.root.walletsState.getWallets()).toHaveLength(3);
  device.preferences.failure = undefined;
  await next.root.walletsState.refresh();
  expect(next.root.walletsState.walletsFilterOption).toBe("positive_funds");
});

it("reports a timeout once for each load that times out", async () => {
  const { server, tick, walletsState, count } = await openWalletList("Ann");
  const offerRetry = vi.fn();
  // The first run doesn't call `offerRetry`, because there is no error yet. Each refresh clears
  // the error flags, so a second timeout is reported again.
  const stop = autorun(() => walletsState.isTimeoutError && offerRetry());
  for (const times of [1, 2]) {
    server.ignoreNext("currencies.fiat.list");
    server.ignoreNext("wallets.list");
    const refresh = walletsState.manualRefresh();
    expect([walletsState.getIsLoading(), walletsState.getIsManualRefresh()]).toEqual([true, true]);
    // Each pass lets 30 seconds go by, so the two ignored requests get 60 seconds in total.
    for (const _timeout of ["currencies", "wallets"]) {
      await tick(20_000);
      // Deliver a message from the server, so that the app doesn't close the connection.
      server.event({ account: "Ann", event: { type: "account_info", data: {} } });
      await tick(10_000);
    }
    await refresh;
    expect([walletsState.getIsLoading(), walletsState.getIsManualRefresh()]).toEqual([false, false]);
    expect(offerRetry).toHaveBeenCalledTimes(times);
  }
  // Without wallets, the load ends before it asks for rates, as it takes the coins from the wallet
  // list.
  expect(count("currencies.rates.get")).toBe(0);
  stop();
});

it("reloads only once, even if many deposits arrive while the wallets are being loaded", async () => {
  const { server, tick, walletsState, walletIds } = await openWalletList("Ann");
  const release = server.hold("wallets.list");
  void walletsState.refresh();
  // Listen only after the first load has started, so that the deposits arrive during a running
  // load and have to be combined.
  walletsState.activateBackgroundRefresh();
  await tick(0);
  const callsBefore = server.calls().length;
  for (let deposit = 0; deposit < 20; deposit += 1) {
    server.deposit({ wallet_id: walletIds.BTC ?? "", amount: "1" });
    await tick(0);
  }
  release();
  await tick(1000);
  const calls = server.calls().slice(callsBefore);
  // Counts only calls made after the first load sent its own, so this is the one reload for all 20
  // deposits.
  expect(calls.filter(({ name }) => name === "wallets.list")).toHaveLength(1);
  expect(calls.length).toBeLessThan(20);
  expect(walletsState.getTotal()?.fiatValue).toBe("1000000");
  walletsState.deactivateBackgroundRefresh();
});

it("keeps all values visible when the connection is lost", async () => {
  const { network, connect, walletsState } = await openWalletList("demo");
  await walletsState.refresh();
  const values: unknown[] = [];
  const stop = autorun(() =>
    values.push([walletsState.getTotal()?.fiatValue, walletsState.getWallets()?.[0]?.getFiatValue()]),
  );
  network.cut();
  await connect();
  // A single entry means that neither value changed or disappeared for a moment, not just that
  // both are back in the end.
  expect(values).toEqual([[expect.any(String), expect.any(String)]]);
  stop();
});

it("hides a wallet and confirms this to the user, unless the server rejects the change", async () => {
  const { root, server, walletsState, walletIds } = await openWalletList("Ann");
  await walletsState.refresh();
  server.failNext("wallets.update");
  await walletsState.hideWallet(walletIds.ETH ?? "");
  expect(root.flashMessage.getMessages()).toEqual([]);
  expect(walletsState.getWallets()).toHaveLength(3);
  await walletsState.hideWallet(walletIds.ETH ?? "");
  expect(root.flashMessage.getMessages()).toMatchObject([
    { title: "Ethereum wallet hidden", variant: "success" },
  ]);
  expect(walletsState.getWallets()?.map((row) => row.cryptoCurrencyCode)).toEqual(["BTC", "USDT"]);
  // `hideWallet` goes by the success of the call, so an answer without any data still leads to a
  // second message.
  server.fault({ target: "wallets.update", kind: "answer", answer: {} });
  await walletsState.hideWallet(walletIds.BTC ?? "");
  expect(root.flashMessage.getMessages()).toHaveLength(2);
});

it("adds the money in a hidden wallet to the total only after the user has brought the wallet back", async () => {
  const { root, server, tick, walletsState, walletIds } = await openWalletList("Ann");
  const id = walletIds.ETH ?? "";
  const load = async () => {
    await walletsState.refresh();
    const total = walletsState.getTotal();
    // The server added the first of these entries to the history, and the app added the second one.
    const history = total?.getBalanceHistory()?.slice(-2);
    return [walletsState.getWallets()?.length, total?.fiatValue, history?.map(({ amount }) => amount)];
  };
  // `hideWallet` does nothing for a wallet that isn't in the store, so the list has to be loaded
  // first.
  await load();
  await walletsState.hideWallet(id);
  server.deposit({ wallet_id: id, amount: "0.5" });
  await tick(1000);
  // Two visible rows, and neither the total nor the server's history contains the 0.5 ETH.
  expect(await load()).toEqual([2, "0", [0, 0]]);
  await root.walletStore.updateWalletVisibility(id, true);
  expect(await load()).toEqual([3, "1000", [1000, 1000]]);
});

it("reloads the balance history when a balance changes or a hidden wallet is shown again, but only while the list is visible", async () => {
  const { root, server, tick, walletsState, walletIds, count } = await openWalletList("Ann");
  walletsState.activateBackgroundRefresh();
  // The second activation stops the listeners of the first before it adds its own, so one deposit
  // still causes one reload.
  walletsState.activateBackgroundRefresh();
  server.deposit({ wallet_id: walletIds.BTC ?? "", amount: "1" });
  await tick(0);
  // Activating loads nothing by itself. This first request comes from the deposit.
  expect(count("wallets.balance_history")).toBe(1);
  await root.walletStore.updateWalletVisibility(walletIds.ETH ?? "", false);
  await tick(0);
  // Hiding a wallet through the store doesn't trigger a reload. Only a wallet that becomes visible
  // does.
  expect(count("wallets.balance_history")).toBe(1);
  await root.walletStore.updateWalletVisibility(walletIds.ETH ?? "", true);
  await tick(0);
  expect(count("wallets.balance_history")).toBe(2);
  server.event({ account: "Ann", event: { type: "wallet_balance_update" } });
  await tick(0);
  expect(count("wallets.balance_history")).toBe(3);
  walletsState.deactivateBackgroundRefresh();
  server.deposit({ wallet_id: walletIds.BTC ?? "", amount: "1" });
  await tick(0);
  expect(count("wallets.balance_history")).toBe(3);
});

it("keeps requesting a new coin's price until the request succeeds or the wallet list is closed", async () => {
  const { root, server, tick, walletsState, count } = await openWalletList("Ann");
  await walletsState.refresh();
  walletsState.activateBackgroundRefresh();
  server.failNext("currencies.rates.get");
  server.failNext("currencies.rates.get");
  await root.walletStore.createWallet("TON");
  await tick(0);
  // One wallet without a known rate is enough to withhold the whole total, even though the other
  // coins have prices.
  expect(walletsState.getTotal()).toBeUndefined();
  // Long enough for the retries after 3 and 9 seconds. The first one uses up the second failure,
  // and the next succeeds.
  await tick(10_000);
  expect(walletsState.getTotal()).toMatchObject({ fiatValue: "0" });

  server.failNext("currencies.rates.get");
  await root.walletStore.createWallet("TRX");
  await tick(0);
  // Deactivate while a retry is pending, and take the count only afterwards, so that any later
  // request would show up.
  walletsState.deactivateBackgroundRefresh();
  const calls = count("currencies.rates.get");
  await tick(10_000);
  expect(count("currencies.rates.get")).toBe(calls);
});

it("doesn't start a second series of retries for missing prices if the wallets change", async () => {
  const { root, server, tick, walletsState, count } = await openWalletList("Ann");
  server.fault({ target: "currencies.rates.get", kind: "error", error: { code: 2024 }, times: 100 });
  walletsState.activateBackgroundRefresh();
  // Starts the first series of retries. The new wallet below starts another, which has to replace
  // this one.
  walletsState.refreshUntilLoaded(new AbortController().signal);
  await tick(0);
  await root.walletStore.createWallet("TON");
  await tick(10_000);
  // The app requests the rates immediately for the list and for the new wallet, and again after 3 and 9 seconds.
  expect(count("currencies.rates.get")).toBe(4);
  // The signal passed above is never aborted, so it is this call that stops the latest series.
  walletsState.deactivateBackgroundRefresh();
});
