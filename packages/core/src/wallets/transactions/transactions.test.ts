/*
 * Checks how transactions become history rows, and how the history is loaded from a test server.
 * The row tests spread their changes over one sample exchange and pass it straight to
 * toAggregationItems. The loading tests need a signed-in test root and go through its request
 * helper, where they check the returned pages as well as the calls that reach the server.
 */
import type { Transaction } from "api";
import { describe, expect, it } from "vitest";
import { createTestRoot } from "../../testing";
import { AggregationItemKind, AggregationItemStatus, toAggregationItems } from ".";

/**
 * Has a wallet on both sides, so it can give two rows. The sent amount is so small that
 * BigNumber's toString would write it as 5e-8, which shows whether the rows keep plain decimals.
 */
const exchange: Transaction = {
  id: "t",
  created_at: "2025-01-01T00:00:00.000Z",
  type: "exchange",
  info: {},
  front_info: {},
  from_wallet_id: "btc",
  from_currency: "BTC",
  from_amount: "0.00000005",
  to_wallet_id: "eth",
  to_currency: "ETH",
  to_amount: "1",
};

describe("history rows", () => {
  it.each([
    [["btc", "eth"], undefined, ["eth 1", "btc -0.00000005"]],
    [["btc", "eth"], "to", ["eth 1"]],
    [["btc", "eth"], "from", ["btc -0.00000005"]],
    [["btc"], undefined, ["btc -0.00000005"]],
    [["ton"], undefined, []],
  ] as const)(
    "are only created for the selected wallets (%j) and the selected direction (%s)",
    (walletIds, side, rows) => {
      const items = toAggregationItems(exchange, new Set<string>(walletIds), side);
      // The order counts here: the receiving row is expected before the sending one.
      expect(items.map(({ walletId, amount }) => `${walletId} ${amount}`)).toEqual(rows);
    },
  );

  it("show an amount of 0 without a minus sign", () => {
    const [item] = toAggregationItems({ ...exchange, from_amount: "0" }, new Set(["btc"]));
    expect(item?.amount).toBe("0");
  });

  // Replaces the whole info of the sample, not just a part of it.
  const withdraw = (status: string) => ({ type: "withdraw", info: { withdraw: { status } } });
  it.each([
    [{}, "Exchange", "Completed"],
    [{ type: "refund" }, "Incoming", "Completed"],
    [{ type: "rollback", info: { withdraw: { status: "error" } } }, "Rollback", "Reversed"],
    [{ type: "incoming", front_info: { frontType: "referral_incoming" } }, "ReferralIncoming", "Completed"],
    [{ type: "incoming", front_info: { frontType: "new kind" } }, "Incoming", "Completed"],
    [{ type: "new kind" }, undefined, "Completed"],
    [{ type: "withdraw" }, "Withdrawal", "Completed"],
    [withdraw("confirmed"), "Withdrawal", "Pending"],
    [withdraw("rejected"), "Withdrawal", "Rejected"],
    [withdraw("new status"), "Withdrawal", "Pending"],
  ])("show a transaction with the properties %j as %s, with the status %s", (change, kind, status) => {
    // Only the sending wallet is selected, so there is exactly one row to look at.
    const [item] = toAggregationItems({ ...exchange, ...change } as Transaction, new Set(["btc"]));
    expect(item?.kind === undefined ? undefined : AggregationItemKind[item.kind]).toBe(kind);
    // The 0 only satisfies the type checker. Without a row it would read "Created", which none of
    // the cases expects.
    expect(AggregationItemStatus[item?.status ?? 0]).toBe(status);
  });
});

it("loads the whole history page by page", async () => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("demo");
  const helper = root.walletTransactionsRequestHelper;
  const walletIds = new Set(server.wallets({ account: "demo" }).map(({ id }) => id));
  const seen = new Set<string>();
  const remaining: number[] = [];
  let lastCreatedAt: string | undefined;
  do {
    const page = await helper.getNext(walletIds, undefined, undefined, { limit: 20, lastCreatedAt });
    if (!page.success) {
      throw page.left;
    }
    for (const item of page.right.items) {
      // A transaction between two of the wallets has two rows with one id, so the set counts
      // transactions rather than rows.
      seen.add(item.id);
      // After the loop this holds the time of the page's last row, from which the next request
      // continues.
      lastCreatedAt = item.createdAt;
    }
    remaining.push(page.right.remainingItems);
  } while (remaining.at(-1));
  // 45 transactions in pages of 20 leave 25, then 5, then 0, which ends the loop.
  expect([remaining, seen.size]).toEqual([[25, 5, 0], 45]);

  // A start of 0 must be sent as a date and not be taken for a missing one.
  const exchanges = await helper.getNext(walletIds, "exchange", "from", { from: 0, to: Date.now() });
  expect(exchanges).toMatchObject({ success: true, right: { remainingItems: 0 } });
  // toEqual ignores properties that are undefined, so the limit and last_ts, which weren't given,
  // need no mention.
  expect(server.calls().at(-1)?.params).toEqual({
    date_from: "1970-01-01T00:00:00.000Z",
    date_to: "2025-01-15T12:00:00.000Z",
    wallets_ids: [...walletIds],
    direction: "from",
    types: ["exchange"],
  });
  const [id = ""] = seen;
  expect(await helper.getTransactionById(walletIds, id)).toMatchObject({ success: true, right: { id } });
  expect(await helper.getTransactionById(walletIds, "unknown")).toMatchObject({ success: false });
});

it("doesn't request the history for a screen that has been closed", async () => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("demo");
  // Counted after the sign-in, whose own requests would otherwise distort the comparison.
  const calls = server.calls().length;
  const signal = AbortSignal.abort("left");
  expect(
    await root.walletTransactionsRequestHelper.getNext(new Set(), undefined, undefined, {}, { signal }),
  ).toMatchObject({ success: false, left: { kind: "CANCELLATION_ERROR", raw: "left" } });
  expect(server.calls()).toHaveLength(calls);
});
