/*
 * Tests wallet limits through a signed-in client: delayed changes, cancelled removals and the
 * effect on exchanges. Each test gets a sandbox of its own from a shared setup function. Delays
 * pass either by advancing a manual clock or by telling the sandbox to apply the due changes.
 */
import type { WalletLimit } from "api";
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { ManualClock, signIn } from "../testing";

const DAY = 24 * 3600 * 1000;

async function start() {
  const clock = new ManualClock();
  const sandbox = createSandbox({ clock });
  const client = await signIn(sandbox);
  const [wallet, ether] = await client.call("wallets.list", {});
  const wallet_id = wallet?.id ?? "";
  // The deposit of 2 exceeds everything the exchange test spends (0.7 + 0.3 + 0.31 = 1.31), so a
  // refusal there comes from the limit and not from the balance.
  sandbox.control.deposit({ wallet_id, amount: "2" });
  const set = async (limit: string, limit_period: "daily" | "monthly" = "daily") =>
    (await client.call("wallets.limits.create", { wallet_id, limit, limit_period }))
      .wallet_limit as WalletLimit;
  const list = async () =>
    (await client.call("wallets.limits", { wallets_ids: [wallet_id] })).limits.map(
      ({ limit, status, deactivated_at, deleted_at }) => ({ limit, status, deactivated_at, deleted_at }),
    );
  return { clock, sandbox, client, wallet_id, ether, set, list };
}

const active = { status: "active", deactivated_at: null, deleted_at: null };

it("applies a wallet's first limit immediately, but delays changes to it by two days", async () => {
  const { clock, set, list } = await start();
  expect(await set("1")).toMatchObject({ ...active, limit: "1", activated_at: "2024-03-05T12:00:00" });
  // This limit never takes effect: the next call replaces it while it waits, which is why the list
  // below shows 1 and 2 but not 3.
  await set("3");
  expect(await set("2")).toMatchObject({
    status: "waiting_for_activation",
    activated_at: "2024-03-07T12:00:00",
  });
  expect(await list()).toEqual([
    { ...active, limit: "1", deactivated_at: "2024-03-07T12:00:00" },
    { limit: "2", status: "waiting_for_activation", deactivated_at: null, deleted_at: null },
  ]);
  // Reaches 2024-03-07T12:00:00 exactly, the moment at which the old limit ends and the new one
  // starts.
  clock.advance(2 * DAY);
  expect(await list()).toEqual([{ ...active, limit: "2" }]);
  // A monthly limit of 1 would be below the active daily limit of 2.
  await expect(set("1", "monthly")).rejects.toMatchObject({ code: 3006 });
  await expect(set("0")).rejects.toMatchObject({ code: -32602 });
});

it("removes a limit two days after the user's request, unless they cancel the removal", async () => {
  const { sandbox, client, set, list } = await start();
  const { id: limit_id } = await set("1");
  await client.call("wallets.limits.delete", { limit_id });
  expect(await list()).toEqual([{ ...active, limit: "1", deleted_at: "2024-03-07T12:00:00" }]);
  await client.call("wallets.limits.delete.cancel", { limit_id });
  // Were the removal still pending, this would carry it out, as it does at the end of the test.
  sandbox.control.limitDue({ account: "user-1" });
  expect(await list()).toEqual([{ ...active, limit: "1" }]);

  const { id: waiting } = await set("2");
  // A waiting limit disappears at once, and the active one loses the end date that the replacement
  // had given it.
  await client.call("wallets.limits.delete", { limit_id: waiting });
  expect(await list()).toEqual([{ ...active, limit: "1" }]);
  await client.call("wallets.limits.delete", { limit_id });
  sandbox.control.limitDue({ account: "user-1" });
  expect(await list()).toEqual([]);
});

it("rejects an exchange that would exceed the wallet's daily limit", async () => {
  const { clock, client, wallet_id, set } = await start();
  await set("1");
  const exchange = async (from_amount: string) => {
    const quote = { from_wallet_id: wallet_id, from_currency: "BTC", to_currency: "ETH", from_amount };
    const { token } = await client.call("wallets.transactions.exchange_token.create", quote);
    await client.call("wallets.transactions.exchange", { token });
  };
  await exchange("0.7");
  expect((await client.call("wallets.limits", {})).limits[0]?.accrued).toBe("0.7");
  // 0.7 + 0.31 = 1.01 is above the limit, while the next exchange reaches exactly 1 and is
  // allowed.
  await expect(exchange("0.31")).rejects.toMatchObject({ code: 3006 });
  await exchange("0.3");
  // Twelve hours after noon a new calendar day begins. The next exchange would fail if the limit
  // covered the preceding 24 hours instead.
  clock.advance(DAY / 2);
  await exchange("0.31");
});
