/*
 * Tests quotes and the exchanges made from them, as a signed-in client sees them. `start` prepares
 * the demo account, a clock that moves only when told to, and a `quote` function that requests BTC
 * to TRX unless a test changes it. The expected numbers depend on the demo account's balances and
 * on the sandbox's default rates.
 */
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { ManualClock, signIn } from "../testing";

async function start() {
  const clock = new ManualClock();
  const sandbox = createSandbox({ clock });
  const client = await signIn(sandbox, "demo");
  const base = { from_wallet_id: "demo-1", from_currency: "BTC", to_currency: "TRX" };
  // The default amount applies only if there is no argument at all, so `quote({})` sends no
  // amount. The cast lets tests send such invalid requests.
  const quote = (change: object = { from_amount: "0.1" }) =>
    client.call("wallets.transactions.exchange_token.create", {
      ...base,
      ...change,
    } as typeof base & { from_amount: string });
  return { clock, sandbox, client, quote };
}

it("exchanges money only once for each quote, and at the rate of the quote", async () => {
  const { client, quote } = await start();
  const offer = await quote();
  // 0.1 × 512000 is 51200, and the next request goes the other way: 51200 / 512000 is 0.1.
  expect(offer).toMatchObject({ from_amount: "0.1", to_amount: "51200", rate: "512000" });
  expect(await quote({ to_amount: "51200" })).toMatchObject({ from_amount: "0.1", to_amount: "51200" });
  await client.call("wallets.transactions.exchange", { token: offer.token });
  // Running the same quote again succeeds but moves no money, so the events below appear only
  // once.
  await client.call("wallets.transactions.exchange", { token: offer.token });
  // The TRX wallet was hidden, and is made visible before the balances change.
  expect(await client.takeEvents()).toEqual([
    "wallet_visibility_change",
    "wallet_balance_update",
    "wallet_balance_update",
  ]);
  const wallets = await client.call("wallets.list", {});
  expect(wallets.find(({ id }) => id === "demo-1")?.total).toBe("0.136");
  expect(wallets.find(({ currency }) => currency === "TRX")).toMatchObject({
    total: "51200",
    is_visible: true,
  });

  const { token } = await quote({ to_currency: "MATIC", from_amount: "0.01" });
  await client.call("wallets.transactions.exchange", { token });
  expect((await client.takeEvents())[0]).toBe("wallet_create");
});

it("reports why a quote for an exchange isn't possible", async () => {
  const { sandbox, quote } = await start();
  const { config } = sandbox.control;
  // One dollar is 0.000015625 BTC, rounded up to 0.00001563, or 8 TRX. The last two cases have
  // both amounts or none, and fit neither form of the request.
  const cases: [change: object, error: object][] = [
    [{ from_amount: "0.00001" }, { code: 3002, data: { min_from_amount: "0.00001563" } }],
    [{ to_amount: "1" }, { code: 3002, data: { min_to_amount: "8" } }],
    [{ from_amount: "1" }, { code: 3001 }],
    [{ to_currency: "ZRQ", from_amount: "0.1" }, { code: 4001 }],
    [{ to_currency: "BTC", from_amount: "0.1" }, { code: 4001 }],
    [{ from_amount: "0.1", to_amount: "1" }, { code: -32602 }],
    [{}, { code: -32602 }],
  ];
  for (const [change, error] of cases) {
    await expect(quote(change)).rejects.toMatchObject(error);
  }
  config({ rates: { TRX: null } });
  await expect(quote()).rejects.toMatchObject({ code: 4006 });
  // The TRX rate is still missing here, but the check that exchanges are open comes before the
  // search for a rate.
  config({ exchange: false });
  await expect(quote()).rejects.toMatchObject({ code: 4001 });
});

it("rejects an exchange if its quote is unknown, has expired or has an outdated rate", async () => {
  const { clock, sandbox, client, quote } = await start();
  const run = (token: string) => client.call("wallets.transactions.exchange", { token });
  await expect(run("unknown")).rejects.toMatchObject({ code: 4004 });
  const { token } = await quote();
  // A change from 64,000 to 66,000 is about 3%, more than the 1% that is tolerated.
  sandbox.control.config({ rates: { BTC: 66_000 } });
  await expect(run(token)).rejects.toMatchObject({ code: 4005 });
  clock.advance(60_001);
  // The rate is still outdated, but the age of the quote is checked first.
  await expect(run(token)).rejects.toMatchObject({ code: 4003 });
});
