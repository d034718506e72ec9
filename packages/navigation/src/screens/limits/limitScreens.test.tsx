/*
 * Renders the limit screens against a test server and checks what the user sees while answers are
 * late, refused or absent. Tests open the phone or the wide layout, go to a route, then type and
 * press as a user would. Requests are only finished after `settle`, so assertions placed before it
 * look at the state in between. `server.hold` keeps an answer back until the function it returns
 * is called, which makes that state last as long as a test needs.
 */
import { unwrap } from "common";
import { typeInto } from "common/testing";
import { WalletLimitPeriod } from "core";
import { act } from "react";
import { afterEach, expect, it, vi } from "vitest";
import { renderPhoneLayout } from "../../testing/renderPhoneLayout";
import { renderWideLayout } from "../../testing/renderWideLayout";

const { Daily, Monthly } = WalletLimitPeriod;
const BITCOIN = "demo-1";

// The time zone test stubs `TZ`. Without this reset, its last zone would still apply to the tests
// after it.
afterEach(() => vi.unstubAllEnvs());

async function openLimits() {
  const phone = await renderPhoneLayout("demo");
  const wallets = phone.root.walletStore.getWallets();
  return { ...phone, ether: wallets?.find(({ currency }) => currency === "ETH")?.id ?? "" };
}

it("never shows the limits of one wallet on the screen of another wallet", async () => {
  const { root, server, ether, show, sees, settle, finish } = await openLimits();
  const client = root.tovrinWalletJsonRpcClient;
  // Ether gets a limit of 3 while Bitcoin has 1, so "0 / 1" and "0 / 3" tell whose limits are on
  // the screen.
  await unwrap(
    finish(client.call("wallets.limits.create", { wallet_id: ether, limit: "3", limit_period: Daily })),
  );
  await show("ShowLimit", { walletId: BITCOIN, period: Daily });
  expect([sees("BTC limit"), sees("0 / 1")]).toEqual([true, true]);
  const answer = server.hold("wallets.limits");
  await show("ShowLimit", { walletId: ether, period: Daily });
  // The title may change at once, but until the answer arrives there must be no figures, because
  // "0 / 1" would be left over from Bitcoin.
  expect([sees("ETH limit"), sees("0 / 1"), sees("Daily limit")]).toEqual([true, false, false]);
  answer();
  await settle();
  expect(sees("0 / 3")).toBe(true);
});

it("retries until the server returns the limits of a wallet", async () => {
  const { server, show, sees, settle, tick } = await openLimits();
  server.failNext("wallets.limits");
  await show("ShowLimit", { walletId: BITCOIN, period: Daily });
  expect(sees("Daily limit")).toBe(false);
  // Nothing is pressed here, so only the passing of five seconds can lead to the second request.
  await act(() => tick(5000));
  await settle();
  expect(sees("Daily limit")).toBe(true);
});

// The last column holds the time left of the day, then of the month. 20:00 UTC is 09:00 on 1
// February in Auckland, so under 15 hours of that day and 27 full days of February remain. In Los
// Angeles, 01:00 UTC on 1 February is still 17:00 on 31 January, so the month ends with the day.
it.each([
  ["UTC", "2025-01-31T20:00:00Z", ["3h", "<1d"]],
  ["Europe/Berlin", "2025-01-31T22:30:00Z", ["<1h", "<1d"]],
  ["America/Los_Angeles", "2025-02-01T01:00:00Z", ["6h", "<1d"]],
  ["Pacific/Auckland", "2025-01-31T20:00:00Z", ["14h", "27d"]],
])("shows how much time is left of the user's day and month (time zone: %s)", async (zone, now, left) => {
  vi.stubEnv("TZ", zone);
  const { show, page } = await openLimits();
  vi.setSystemTime(Date.parse(now));
  await show("ShowLimit", { walletId: BITCOIN, period: Daily });
  // Matches come in page order, the daily limit before the monthly one. The optional "<" also lets
  // "<1h" and "<1d" through.
  const times = page.textContent?.matchAll(/Time left: (<?\d+[hd])/g) ?? [];
  expect([...times].map(([, time]) => time)).toEqual(left);
});

it("offers both periods for a new limit if the wallet has no limits", async () => {
  const { ether, show, sees, press, settle } = await openLimits();
  await show("ShowLimit", { walletId: ether, period: Daily });
  press("Change");
  await settle();
  expect([sees("Per 24h"), sees("Per month")]).toEqual([true, true]);
});

/**
 * Returns the input so that tests can read its placeholder, or the value that is left after the
 * field has filtered what was typed.
 */
function write(page: Element, value: string) {
  const input = page.querySelector<HTMLInputElement>("[data-testid=limit-input]");
  typeInto(input, value);
  return input;
}

// Bitcoin's monthly limit is 10, and the change to 5 is still waiting. 11 is refused because it
// exceeds 10, while 7 is accepted although it exceeds 5.
it("only compares a new daily limit with the monthly limit that applies now", async () => {
  const { root, show, sees, page, press, settle, finish } = await openLimits();
  const change = { wallet_id: BITCOIN, limit: "5", limit_period: Monthly };
  await unwrap(finish(root.tovrinWalletJsonRpcClient.call("wallets.limits.create", change)));
  await show("PromptNewLimit", { walletId: BITCOIN, currency: "BTC", period: Daily });
  write(page, "11");
  press("Enable");
  await settle();
  expect(sees("A daily limit cannot be higher than a monthly limit.")).toBe(true);
  write(page, "7");
  press("Enable");
  await settle();
  expect([sees("cannot be higher"), sees("Active Limits")]).toEqual([false, true]);
});

it("never shows outdated values in wide windows after the user has changed a limit", async () => {
  const { server, page, sees, press, click, navigate, settle } = await renderWideLayout("demo");
  const show = (period: WalletLimitPeriod) =>
    navigate("Root", {
      screen: "ListLimits",
      params: { focusedSelectedLimit: { kind: "SHOW_LIMIT_ROUTE", params: { walletId: BITCOIN, period } } },
    });
  show(Daily);
  await settle();
  show(Monthly);
  // There is no `settle` after the switch: the limits of this wallet are already loaded, so the
  // other period has to appear immediately.
  expect([sees("Monthly limit"), sees("Daily limit")]).toEqual([true, false]);
  press("Change");
  await settle();
  write(page, "20");
  // The user opens another wallet while the change is being saved.
  const answerChange = server.hold("wallets.limits.create");
  press("Change");
  await settle();
  await click("1-coin-item");
  expect(sees("Limit was changed")).toBe(false);
  answerChange();
  await settle();
  // The message must appear even though the form that sent the change has been replaced by another
  // wallet.
  expect(sees("Limit was changed")).toBe(true);
  const answer = server.hold("wallets.limits");
  show(Monthly);
  await settle();
  // The reload is still held, so the old "0 / 1" must not be shown as if it were current.
  expect([sees("Limit on"), sees("0 / 1")]).toEqual([false, false]);
  answer();
  await settle();
  expect(sees("New monthly limit")).toBe(true);
});

it("shows why the server has rejected a new limit, and lets the user try again", async () => {
  const { server, ether, show, sees, page, press, settle, getStack } = await openLimits();
  await show("PromptNewLimit", { walletId: ether, currency: "", period: Daily });
  // "5." is what a user has typed halfway to a decimal. It counts as 5, so the button is enabled.
  // The placeholder takes its currency from the wallet, as the form isn't given the one in the
  // route.
  expect(write(page, "5.")?.placeholder).toBe("0 ETH");
  server.failNext("wallets.limits.create", 3006);
  press("Enable");
  await settle();
  expect(sees("Limit exceeded")).toBe(true);
  // The second attempt sends the same value without any typing, so a refusal must leave both the
  // value and the button usable.
  press("Enable");
  await settle();
  expect(getStack()).toEqual(["Root", "ListLimits"]);
  expect(sees("Daily: 5 ETH")).toBe(true);
});

it("accepts half a coin as a limit, even for a currency that only has whole coins", async () => {
  const { root, server, ether, show, page, press, settle, sees } = await openLimits();
  const currencies = root.currencyStore.getCryptoCurrencies();
  server.config({ currencies: currencies?.map((currency) => ({ ...currency, decimals: 0 })) });
  await show("PromptNewLimit", { walletId: ether, currency: "ETH", period: Daily });
  // With 0 decimals from the server, `toLimitCurrency` still allows one, so the field cuts 0.57 to
  // 0.5.
  expect(write(page, "0.57")?.value).toBe("0.5");
  press("Enable");
  await settle();
  expect(sees("Daily: 0.5 ETH")).toBe(true);
});
