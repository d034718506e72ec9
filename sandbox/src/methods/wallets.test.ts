/*
 * Exercises wallets, balance history, pay-me links and exchange rates through a signed-in client.
 * Most tests need only a fresh sandbox; the balance history one moves a manual clock and adds
 * deposits, and the link one signs in a second account to cause a conflict. Expected amounts rest
 * on the sandbox's own rates, so changing those rates changes the numbers here.
 */
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { ManualClock, signIn } from "../testing";

it("creates a wallet with its addresses, and adds another address on request", async () => {
  const client = await signIn(createSandbox());
  const { wallet } = await client.call("wallets.create", { currency: "USDT", name: "" });
  expect(wallet).toMatchObject({ total: "0", is_visible: true });
  // Sorted because the order of the addresses is not part of what is being tested.
  expect(wallet.addresses.map(({ network }) => network).sort()).toEqual(["ethereum:main", "tron:main"]);
  const order = { wallet_id: wallet.id, network: "bsc:main", type: "Odd" };
  const { addresses } = (await client.call("wallets.addresses.create", order)).wallet;
  // Finds the added address by its creation time, newest first, so the test doesn't depend on its
  // position in the list.
  const newest = addresses.toSorted((a, b) => b.created_at.localeCompare(a.created_at))[0];
  expect(newest).toMatchObject({ network: "bsc:main", type: "Odd" });
  await expect(client.call("wallets.create", { currency: "LTC", name: "" })).rejects.toMatchObject({
    code: 3005,
  });
});

it("hides a wallet only if it is empty", async () => {
  const client = await signIn(createSandbox(), "demo");
  const hide = (wallet_id: string) => client.call("wallets.update", { wallet_id, is_visible: false });
  // "demo-6" can be hidden because it is empty, while "demo-1" below is refused.
  expect((await hide("demo-6")).wallet?.is_visible).toBe(false);
  expect(await client.takeEvents()).toEqual(["wallet_visibility_change"]);
  await expect(hide("demo-1")).rejects.toMatchObject({ code: -32602 });
});

it("returns how much all wallets together were worth on each day", async () => {
  const clock = new ManualClock();
  const sandbox = createSandbox({ clock });
  const client = await signIn(sandbox);
  // A new account starts with a single point, for its first day.
  expect((await client.call("wallets.balance_history", {})).items).toHaveLength(1);
  clock.advance(24 * 3600 * 1000);
  // Picks the first and third wallets by position, so this relies on the order in which the list
  // returns them.
  const [bitcoin, , tether] = await client.call("wallets.list", {});
  sandbox.control.deposit({ wallet_id: tether?.id ?? "", amount: "100" });
  clock.advance(24 * 3600 * 1000);
  sandbox.control.deposit({ wallet_id: bitcoin?.id ?? "", amount: "0.5" });
  const { items } = await client.call("wallets.balance_history", {});
  // After two days the history has grown from one point to 30, so days without activity of their
  // own are filled in.
  expect(items).toHaveLength(30);
  // The last three days are worth 0, then 100 from the tether deposit, then 32,100 once 0.5
  // bitcoin adds 32,000. Rounding hides small fractions in the computed values.
  expect(items.slice(-3).map(({ amount }) => Math.round(amount))).toEqual([0, 100, 32_100]);
});

it("creates pay-me links, but rejects a code that another link already uses", async () => {
  const sandbox = createSandbox();
  const client = await signIn(sandbox);
  const [wallet] = await client.call("wallets.list", {});
  const place = { address: wallet?.addresses[0]?.address ?? "", currency: "BTC" };
  // An address without a link gives an empty object, not an error.
  expect(await client.call("addresses.pay_links.get", place)).toEqual({});
  // Signing in to the demo account in the same sandbox makes the code "demo" taken, which leads to
  // error 3008 below.
  await signIn(sandbox, "demo");
  await expect(client.call("addresses.pay_links.create", { ...place, code: "demo" })).rejects.toMatchObject({
    code: 3008,
  });
  const { code } = await client.call("addresses.pay_links.code.generate", {});
  const { link } = await client.call("addresses.pay_links.create", { ...place, code, amount: "0.10" });
  // The amount comes back normalised: "0.10" turns into "0.1".
  expect(link).toMatchObject({ code, amount: "0.1" });
  // Keeping the link's own code is not a conflict. The amount is left out here, and the result
  // shows that it falls back to "0" instead of keeping "0.1".
  await client.call("addresses.pay_links.update", { id: link.id, code });
  expect((await client.call("addresses.pay_links.get", place)).link).toEqual({ ...link, amount: "0" });
});

it("returns exchange rates from every cryptocurrency to every currency", async () => {
  const client = await signIn(createSandbox());
  const crypto = await client.call("currencies.crypto.list", {});
  const codes = crypto.map(({ code }) => code);
  const all = [...codes, ...(await client.call("currencies.fiat.list", {})).map(({ code }) => code)];
  // Includes each currency paired with itself; the very first pair is such a case, hence the rate
  // of "1" below.
  const pairs = codes.flatMap((from) => all.map((to) => ({ from, to })));
  const { items } = await client.call("currencies.rates.get", {
    pairs: [{ from: "?", to: "USD" }, ...pairs],
  });
  // The pair with the unknown currency is skipped without failing the request, and the others keep
  // the order in which they were asked for.
  expect(items.map(({ from, to }) => ({ from, to }))).toEqual(pairs);
  expect(items[0]?.rate).toBe("1");

  const { items: histories } = await client.call("currencies.rates.history", {
    currencies: ["?", "ETH"],
    fiat: "USD",
    period: "year",
  });
  expect(histories.map(({ currency }) => currency)).toEqual(["ETH"]);
  // The last point of the history is the latest rate. The unknown currency is left out here too.
  expect(histories[0]?.points.at(-1)?.rate).toBe("3200");
});
