/*
 * Tests withdrawals from the client's side, against a sandbox whose time moves only when a test
 * advances the clock. Each test gets a new sandbox from `start`, creates a withdrawal and, unless
 * it expects a refusal, confirms it with a fresh 2FA code. The tests then look at balances, events
 * and history, which shows at which step the money moves and when it arrives.
 */
import { expect, it } from "vitest";
import { createSandbox } from "../createSandbox";
import { ManualClock, signIn, waitForMessages } from "../testing";

const OUTSIDE = "bc1qoutsideoutsideoutsideoutside";

/**
 * Signs in an account with 2FA and returns an order that passes all checks, along with helpers
 * bound to this one sandbox and client.
 */
async function start() {
  const clock = new ManualClock();
  const sandbox = createSandbox({ clock });
  const client = await signIn(sandbox, "demo2fa");
  const bitcoin = "demo2fa-1";
  // A function, not a value, because the code and the time must fit the moment of each
  // confirmation, and tests move the clock.
  const proof = () => ({
    code_2fa: sandbox.control.code({ account: "demo2fa" }).code,
    utc_2fa: new Date(clock.now()).toISOString(),
  });
  const order = {
    wallet_id: bitcoin,
    amount: "0.1",
    fee: "0.00005",
    address: OUTSIDE,
    currency: "BTC",
    network: "bitcoin:main",
    batch: false,
    comment: "Rent",
  };
  // Fields in `change` replace those of the order. An explicit `fee: undefined` therefore removes
  // the fee, while leaving `fee` out keeps 0.00005.
  const create = async (change?: Partial<typeof order>) =>
    String((await client.call("wallets.withdrawals.create", { ...order, ...change })).id);
  const total = async () => (await client.call("wallets.list", {})).find(({ id }) => id === bitcoin)?.total;
  const status = async (id: string) =>
    (await client.call("wallets.transactions.get", { transaction_id: id })).transaction.info.withdraw?.status;
  return { clock, sandbox, client, proof, order, create, total, status };
}

it("sends the money of a withdrawal only once, even if the user confirms the withdrawal twice", async () => {
  const { clock, client, proof, create, total, status } = await start();
  const id = await create();
  // Until it is confirmed, a withdrawal is not in the history and takes nothing from the balance.
  await expect(client.call("wallets.transactions.get", { transaction_id: id })).rejects.toThrow();
  expect(await total()).toBe("0.236");

  await client.call("wallets.withdrawals.confirm", { withdrawal_id: id, ...proof() });
  await client.call("wallets.withdrawals.confirm", { withdrawal_id: id, ...proof() });
  // 0.236 less the amount 0.1 and the fee 0.00005 is 0.13595. A second payment would lower the
  // total again and add another event to the list below.
  expect(await total()).toBe("0.13595");
  expect(await client.takeEvents()).toEqual(["wallet_balance_update"]);
  expect(await status(id)).toBe("confirmed");

  // The status changes with the clock: it is pending 2 seconds after the confirmation and
  // completed after 7 seconds in total.
  clock.advance(2000);
  expect(await status(id)).toBe("pending");
  clock.advance(5000);
  expect(await status(id)).toBe("completed");
  expect(await client.takeEvents()).toEqual(["withdrawal_complete"]);
  const { transaction } = await client.call("wallets.transactions.get", { transaction_id: id });
  // The sender's amount includes the fee: 0.1 + 0.00005 = 0.10005.
  expect(transaction).toMatchObject({
    from_amount: "0.10005",
    to_amount: "0.1",
    to_wallet_id: null,
    to_currency: "BTC",
    comment: "Rent",
    front_info: { toAddress: OUTSIDE, minerFee: "0.00005", txId: expect.any(String) },
  });
});

it("returns the money if the blockchain rejects the withdrawal", async () => {
  const { sandbox, client, proof, create, total } = await start();
  const id = await create();
  await client.call("wallets.withdrawals.confirm", { withdrawal_id: id, ...proof() });
  // Takes the events of the confirmation away, so that the list below holds just those of the
  // rejection.
  await client.takeEvents();
  sandbox.control.withdrawal({ transaction_id: id, status: "rejected" });

  expect(await total()).toBe("0.236");
  expect(await client.takeEvents()).toEqual(["wallet_balance_update", "withdrawal_complete"]);
  const { items } = await client.call("wallets.transactions", { limit: 1 });
  // The rollback returns the fee too, which brings the total back to 0.236.
  expect(items[0]).toMatchObject({ type: "rollback", to_amount: "0.10005" });
  const { limits } = await client.call("wallets.limits", {});
  // The rejected amount no longer counts towards the first limit. The second one may hold any
  // text.
  expect(limits.map(({ accrued }) => accrued)).toEqual(["0", expect.any(String)]);
});

it("credits the recipient's wallet if the money is sent to another user of this server", async () => {
  const { clock, sandbox, client, proof, create } = await start();
  const friend = await signIn(sandbox, "user-1");
  const address = (await friend.call("wallets.list", {}))[0]?.addresses[0]?.address ?? "";
  const id = await create({ address, batch: true, fee: undefined });
  await client.call("wallets.withdrawals.confirm", { withdrawal_id: id, ...proof() });
  // Stops one millisecond before the 25 seconds after which this transfer arrives.
  clock.advance(24_999);
  // Gives messages time to reach the client. Without this wait, the empty list below would prove
  // nothing.
  await waitForMessages();
  expect(friend.events).toEqual([]);
  clock.advance(1);
  expect(await friend.takeEvents()).toEqual(["wallet_balance_update"]);
  expect((await friend.call("wallets.list", {}))[0]?.total).toBe("0.1");
  const { items } = await friend.call("wallets.transactions", {});
  expect(items[0]).toMatchObject({ type: "incoming", front_info: { service: "internal" } });
});

it("reports why a withdrawal isn't possible", async () => {
  const { sandbox, client, order } = await start();
  const own = (await client.call("wallets.list", {}))[0]?.addresses[0]?.address;
  const { account } = sandbox.control;
  // Some cases break several rules at once and so fix the order of the checks: the network comes
  // before the address, the address before the minimum amount, and the minimum before the fee.
  // Sending 0.236 fails because the fee comes on top of the whole balance. The values with nine
  // decimals fail because they are finer than the currency allows.
  const cases: [change: object, error: object][] = [
    [{ network: "ethereum:main", address: "invalid" }, { code: 3005 }],
    [{ address: "invalid-but-long-enough", amount: "0.0001" }, { code: 3004 }],
    [{ address: own }, { code: 3004 }],
    [
      { amount: "0.0001", fee: "0" },
      { code: 3002, data: { min_from_amount: "0.0002" } },
    ],
    [{ fee: "0.00001" }, { code: 3003, data: { new_fee: "0.00002", old_fee: "0.00001" } }],
    [
      { amount: "0.005", batch: true, fee: undefined },
      { code: 3003, data: { new_fee: "0.00002", old_fee: "0" } },
    ],
    [{ amount: "0.236" }, { code: 3001 }],
    [{ amount: "0.123456789" }, { code: -32602 }],
    [{ fee: "0.000050001" }, { code: -32602 }],
    [{ wallet_id: "demo-1" }, { code: -32602 }],
  ];
  for (const [change, error] of cases) {
    await expect(client.call("wallets.withdrawals.create", { ...order, ...change })).rejects.toMatchObject(
      error,
    );
  }
  account({ account: "demo2fa", patch: { settings: { is_suspended: true } } });
  await expect(client.call("wallets.withdrawals.create", order)).rejects.toMatchObject({ code: 3007 });
  // The suspension is still in place here, so code 2008 shows that missing 2FA is reported before
  // a suspension.
  account({ account: "demo2fa", patch: { tfa: false } });
  await expect(client.call("wallets.withdrawals.create", order)).rejects.toMatchObject({ code: 2008 });
});
