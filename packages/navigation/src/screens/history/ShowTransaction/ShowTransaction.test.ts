/*
 * Tests how a transaction is loaded, prepared for display and kept up to date, and how links are
 * found in its comment. Most tests call `start` for a signed-in client with a test server, look up
 * an id with `find`, and pass it to `open` for a state object, which they then load. The table
 * tests call the pure functions directly and need no server.
 */
import type { Transaction, TransactionType } from "api";
import { AggregationItemStatus, TransactionFilterKind, toAggregationDetailedItem } from "core";
import { createTestRoot } from "core/testing";
import { expect, it } from "vitest";
import { prepareTransaction } from "./prepareTransaction";
import { splitCommentAtLinks } from "./splitCommentAtLinks";
import { TransactionDetailsState } from "./TransactionDetailsState";

async function start() {
  const phone = await createTestRoot();
  await phone.signIn("demo");
  await phone.tick(0);
  // Read from the server itself, so `find` doesn't depend on whether the client has loaded its
  // wallets.
  const wallets = new Set(phone.server.wallets({ account: "demo" }).map(({ id }) => id));
  return {
    ...phone,
    // Neither loads nor subscribes: each test does so itself, in the order that it needs.
    open: (id: string) => new TransactionDetailsState(phone.root, id),
    // Searches a single page and takes the last match in it, so the demo account must have a
    // suitable transaction there.
    async find(type: "exchange" | "withdraw", status = AggregationItemStatus.Completed) {
      const page = await phone.root.walletTransactionsRequestHelper.getNext(wallets, type);
      return (page.success && page.right.items.findLast((item) => item.status === status)?.id) || "";
    },
  };
}

it("shows the details of a withdrawal, with a link to a blockchain explorer", async () => {
  const { open, find } = await start();
  const state = open(await find("withdraw"));
  expect(state.details).toBeUndefined();
  await state.load();
  const { sides, info, network, explorerLink } = state.details ?? {};
  expect(sides).toMatchObject([{ cryptoCode: "BTC", cryptoValue: expect.stringMatching(/^-0\.00/) }]);
  expect([network, info?.comment]).toEqual(["Bitcoin", "Rent"]);
  // The link is the explorer's address directly followed by the transaction id, so the id must
  // come last.
  expect(explorerLink).toMatch(new RegExp(`^https://.+${info?.txId}$`));
});

it("updates a pending withdrawal when the server reports that it is complete", async () => {
  const { open, find, server, tick } = await start();
  const id = await find("withdraw", AggregationItemStatus.Pending);
  const state = open(id);
  const leave = state.subscribe();
  await state.load();
  // Has to be read before the event, which replaces the transaction and so changes what `details`
  // returns.
  const statuses = [state.details?.sides[0]?.status];
  // The test doesn't call `load` again, so the new status can only arrive through the
  // subscription.
  server.withdrawal({ transaction_id: id, status: "completed" });
  await tick(0);
  statuses.push(state.details?.sides[0]?.status);
  // Comes before the expectation, which throws if it fails and would then leave the listener
  // registered.
  leave();
  expect(statuses).toEqual([AggregationItemStatus.Pending, AggregationItemStatus.Completed]);
});

it("shows both sides of an exchange", async () => {
  const { open, find } = await start();
  const state = open(await find("exchange"));
  await state.load();
  expect(state.details?.sides).toMatchObject([
    { cryptoCode: "BTC", cryptoValue: expect.stringMatching(/^0\.0/), kind: TransactionFilterKind.Exchange },
    { cryptoCode: "USDT", cryptoValue: "-100", cryptoFractionDigits: 6 },
  ]);
  expect(state.details?.explorerLink).toBeUndefined();
});

// The sign depends on the kind, or on the wallet if the kind is unknown. Without a receiving
// wallet, an unknown kind counts as a payment: "-1 OLD". With the wallet "old", it counts as
// received: "1 OLD". An exchange adds what was paid as a second side: "-2 BTC".
it.each<[Partial<Transaction>, string[]]>([
  [{ type: "withdraw", to_wallet_id: null }, ["-1 OLD"]],
  [{ type: "new kind" as TransactionType, to_wallet_id: null }, ["-1 OLD"]],
  [{ type: "new kind" as TransactionType }, ["1 OLD"]],
  [{ type: "exchange" }, ["1 OLD", "-2 BTC"]],
])("shows the amounts of a transaction without `front_info`: %j", (change, amounts) => {
  const transaction: Transaction = {
    id: "t",
    created_at: "2025-01-01T00:00:00.000Z",
    type: "incoming",
    info: {},
    front_info: {},
    from_wallet_id: "btc",
    from_currency: "BTC",
    from_amount: "2",
    to_wallet_id: "old",
    to_currency: "OLD",
    to_amount: "1",
    ...change,
  };
  // No currency or network is known here, which shows that the amounts don't depend on either.
  const { sides } = prepareTransaction(toAggregationDetailedItem(transaction), () => undefined, undefined);
  expect(sides.map(({ cryptoValue, cryptoCode }) => `${cryptoValue} ${cryptoCode}`)).toEqual(amounts);
});

it("distinguishes a transaction that doesn't exist from one that can't be loaded", async () => {
  const { open, find, network, connect, server, tick } = await start();
  const unknown = open("unknown");
  await unknown.load();
  expect(unknown.isMissing).toBe(true);

  const id = await find("withdraw");
  const state = open(id);
  network.disconnect();
  await state.load();
  // A lost connection says nothing about the transaction, so it must not count as missing.
  expect([state.isMissing, state.loadFailureFlag.isTimeoutError]).toEqual([false, false]);
  await connect();
  // Makes the wallets fail and not the transaction. `isMissing` must stay false, since the
  // transaction was never requested.
  server.failNext("wallets.list");
  await state.load();
  expect([state.isMissing, state.loadFailureFlag.isTimeoutError]).toEqual([false, true]);
  server.ignoreNext("wallets.transactions.get");
  // Not awaited yet: the request gets no answer, so the promise can settle only once `tick` has
  // moved the time on.
  const load = state.load();
  await tick(60_000);
  await load;
  expect([state.isMissing, state.loadFailureFlag.isTimeoutError]).toEqual([false, true]);

  const screen = new AbortController();
  const late = state.load(screen.signal);
  // Aborts while the load is under way. `load` checks the signal after its requests and returns
  // before it stores anything.
  screen.abort();
  await late;
  expect(state.details).toBeUndefined();
});

// Only http and https links are split off. Other schemes, and brackets that don't form a link,
// stay in the text unchanged.
it.each<[comment: string, parts: string]>([
  ["Rent #5", "Rent #5"],
  [
    "See [the rules](https://a.example/x) and [|?|](http://b.example).",
    "See |<the rules https://a.example/x>| and |<|?| http://b.example>|.",
  ],
  ["[May] and (paid)", "[May] and (paid)"],
  ["[me](javascript:alert(1))", "[me](javascript:alert(1))"],
  ["[me](tovrin://send?to=x)", "[me](tovrin://send?to=x)"],
])("finds the web links in the comment %j", (comment, parts) => {
  // Writes a link as "<text address>" and puts "|" between parts, so the second case has five
  // parts.
  const written = splitCommentAtLinks(comment).map(({ text, link }) => (link ? `<${text} ${link}>` : text));
  expect(written.join("|")).toBe(parts);
});
