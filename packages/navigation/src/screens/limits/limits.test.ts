/*
 * Checks the logic behind the limit screens without rendering them: loading and searching the
 * lists, choosing which limit to open, telling active from waiting limits, and validating new
 * values. `start` signs in to a fresh app whose Bitcoin wallet already has a daily limit of 1 and
 * a monthly limit of 10. Its `set` creates limits through the server, so binding states only learn
 * of them at their next `refresh`.
 */
import type { WalletLimit } from "api";
import { unwrap } from "common";
import { WalletLimitPeriod } from "core";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { ListLimitsBindingState } from "./ListLimits/ListLimitsBindingState";
import { openWalletLimits } from "./limitActions";
import { getDefaultForSelectionActiveLimit, toWalletLimitsItemDataList } from "./limitItems";
import { ShowLimitBindingState } from "./ShowLimit/ShowLimitBindingState";
import { mapValidateErrorToString, validateLimitValue } from "./validateLimitValue";

const { Daily, Monthly } = WalletLimitPeriod;
const BITCOIN = "demo-1";

async function start() {
  const app = await createTestRoot();
  await app.signIn("demo");
  const { root, finish } = app;
  const client = root.tovrinWalletJsonRpcClient;
  const set = (limit: string, limit_period: WalletLimitPeriod = Daily, wallet_id = BITCOIN) =>
    unwrap(finish(client.call("wallets.limits.create", { wallet_id, limit, limit_period })));
  return { ...app, set };
}

it("lists wallets with limits and wallets without limits, and searches each list separately", async () => {
  const { root, server, finish, set } = await start();
  const state = new ListLimitsBindingState(root);
  const limited = () => state.getLimitItems()?.map(({ currency }) => currency.code);
  const free = () => state.getWalletItems()?.map(({ currency }) => currency.code);
  // A failed request and one that is never answered must look the same to the user. The long wait
  // gives the ignored request time to run out. Both lists stay `undefined` rather than empty,
  // since nothing has been loaded yet.
  for (const fail of [server.failNext, server.ignoreNext]) {
    fail("wallets.limits");
    await finish(state.refresh(), 60_000);
    expect([limited(), free(), state.loadFailureFlag.isTimeoutError]).toEqual([undefined, undefined, true]);
  }
  await finish(state.refresh());
  expect([limited(), free()?.slice(0, 2), state.loadFailureFlag.isTimeoutError]).toEqual([
    ["BTC"],
    ["ETH", "USDT"],
    false,
  ]);
  const ether = root.walletStore.getWallets()?.find(({ currency }) => currency === "ETH")?.id;
  await set("5", Monthly, ether);
  await set("2");
  server.failNext("wallets.limits");
  await finish(state.refresh());
  // A failed refresh keeps the list from the last successful one, so Ether is missing although it
  // has a limit by now.
  expect(limited()).toEqual(["BTC"]);
  await finish(state.refresh());
  expect(limited()).toEqual(["BTC", "ETH"]);
  // The new daily limit of 2 will replace Bitcoin's active one, hence `true`. Ether's monthly
  // limit is its first, so it applies at once and replaces nothing.
  expect(
    state.getLimitItems()?.map((item) => [getDefaultForSelectionActiveLimit(item)?.period, item.hasChanged]),
  ).toEqual([
    [Daily, true],
    [Monthly, false],
  ]);
  // Searches ignore case and surrounding spaces and also match names: "BIT" finds BTC.
  state.setSearch("Tether ", { searchWallets: true });
  state.setSearch("BIT", { searchLimits: true });
  expect([limited(), free()]).toEqual([["BTC"], ["USDT"]]);
  state.setSearch("ETH", { searchLimits: true, searchWallets: true });
  // USDT is still found because "Tether" contains "eth".
  expect([limited(), free()?.includes("USDT")]).toEqual([["ETH"], true]);
});

it("opens the limits of a wallet even if its only limit doesn't apply yet", async () => {
  const { root, finish } = await start();
  const state = new ListLimitsBindingState(root);
  await finish(state.refresh());
  const limit = state.getLimitItems()?.[0]?.dailyLimit;
  const currencies = root.currencyStore.getCryptoCurrencies() ?? [];
  const [wallet] = root.walletStore.getWallets() ?? [];
  if (!limit || !wallet) {
    throw new Error("The user has no limit");
  }
  // The second wallet has a currency that isn't in the list, so its limit must not produce an
  // item.
  const wallets = [wallet, { ...wallet, id: "2", currency: "GONE" }];
  // The first wallet is left with a deleted limit, which is neither active nor pending, and a
  // waiting monthly one. `openWalletLimits` therefore has to take the period from the pending
  // limit.
  const limits: WalletLimit[] = [
    { ...limit, status: "deleted" },
    { ...limit, status: "waiting_for_activation", period: Monthly },
    { ...limit, wallet_id: "2" },
  ];
  const items = toWalletLimitsItemDataList(limits, wallets, currencies);
  const opened: string[] = [];
  for (const item of items) {
    openWalletLimits(item, (name, params) => opened.push(name, JSON.stringify(params)));
  }
  expect(opened).toEqual(["ShowLimit", '{"walletId":"demo-1","period":"monthly"}']);
});

it("distinguishes the limits that apply now from those that will replace them", async () => {
  const { root, finish, set } = await start();
  const state = new ShowLimitBindingState(root, BITCOIN);
  await set("0.5");
  await set("8", Monthly);
  await finish(state.refresh());
  // Changing an existing limit doesn't touch the active value: 1 and 10 still apply while 0.5 and
  // 8 wait.
  expect(
    [Daily, Monthly].map((period) => [
      state.getActiveLimit(period)?.limit,
      state.getWaitingForActivationLimit(period)?.limit,
    ]),
  ).toEqual([
    ["1", "0.5"],
    ["10", "8"],
  ]);
});

// A daily limit is only compared with the monthly one and the reverse, so a daily 100 passes
// beside an old daily 500. Equal values pass, and so does any value if the other period has no
// limit. "9" against "10" shows that numbers are compared, as text would sort "9" higher.
it.each([
  [Daily, "100.5", "100", undefined, "limitsSettingsScreen.dailyError"],
  [Daily, "100", "100", "500", undefined],
  [Daily, "9", "10", undefined, undefined],
  [Daily, "1000", undefined, undefined, undefined],
  [Monthly, "49.99", undefined, "50", "limitsSettingsScreen.montlyError"],
  [Monthly, "50", "1", "50", undefined],
  [Monthly, "0.1", undefined, undefined, undefined],
])(
  "checks a new %s limit of %s against the monthly limit %s and the daily limit %s (error: %s)",
  (period, value, monthly, daily, text) => {
    expect(mapValidateErrorToString(validateLimitValue(period, value, monthly, daily))).toBe(text);
  },
);
