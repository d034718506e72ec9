import type { JsonRpcParams } from "api";
import { success } from "common";
import { type AggregationItem, AggregationItemStatus, TransactionFilterKind } from "core";
import { createTestRoot } from "core/testing";
import { expect, it, vi } from "vitest";
import type { HistoryFilter } from "../historyFilter";
import { HistoryState } from "./HistoryState";

async function start(filter: HistoryFilter = {}) {
  const phone = await createTestRoot();
  await phone.signIn("demo");
  const wallets = phone.server.wallets({ account: "demo" }).map(({ id }) => id);
  const open = async (next: HistoryFilter, earlier?: HistoryState) => {
    const state = new HistoryState(phone.root, next, earlier?.getHistoryItems());
    const leave = state.subscribe();
    await state.load();
    return { state, leave };
  };
  return {
    ...phone,
    ...(await open(filter)),
    open,
    wallets,
    receive: (amount: string) => phone.server.deposit({ wallet_id: wallets[0] ?? "", amount }),
    getRequests: () =>
      phone.server
        .calls("wallets.transactions")
        .map(({ params }) => params as JsonRpcParams<"wallets.transactions">),
  };
}

const write = (state: HistoryState) =>
  (state.getHistoryItems() ?? []).map(({ id, amount, currencyCode }) => `${id} ${amount} ${currencyCode}`);

async function readAll(state: HistoryState): Promise<void> {
  while (state.getHasMore()) {
    // A list may report more than once that the user has reached its end.
    await Promise.all([state.onEndReached(), state.onEndReached()]);
  }
}

it("loads all transactions page by page, and shows the two sides of an exchange as separate rows", async () => {
  const { state } = await start();
  expect(new Set(state.getHistoryItems()?.map(({ id }) => id)).size).toBe(20);
  await readAll(state);
  const items = state.getHistoryItems() ?? [];
  expect(new Set(items.map(({ id }) => id)).size).toBe(45);
  expect(new Set(write(state)).size).toBe(45 + 6);
  const times = items.map(({ createdAt }) => createdAt);
  expect(times).toEqual(times.toSorted().reverse());
});

it.each([
  ["leaves out", (time: string, cursor: string) => time < cursor],
  ["repeats", (time: string, cursor: string) => time <= cursor],
])(
  "shows each transaction once, even if several have the same time and the next page %s those of the last row",
  async (_, follows) => {
    const { root, open } = await start();
    const all = Array.from({ length: 62 }, (_, index) => ({
      id: String(index),
      // Three transactions per second, so that every page ends between two of the same time.
      createdAt: new Date(Date.UTC(2025, 0, 1) - Math.floor((index + 2) / 3) * 1000).toISOString(),
    }));
    const earlier = all.splice(0, 30);
    vi.spyOn(root.walletTransactionsRequestHelper, "getNext").mockImplementation(
      async (_ids, _type, _side, { limit, lastCreatedAt } = {}) => {
        const found = all.filter(({ createdAt }) => !lastCreatedAt || follows(createdAt, lastCreatedAt));
        const items = found.slice(0, limit) as AggregationItem[];
        return success({ items, remainingItems: found.length - items.length });
      },
    );
    const { state } = await open({});
    await readAll(state);
    expect(state.getHistoryItems()).toEqual(all);
    all.unshift(...earlier);
    await state.load();
    expect(state.getHistoryItems()).toEqual(all);
  },
);

it("adds new transactions and updates pending ones without losing the older pages", async () => {
  const { state, receive, tick, server } = await start();
  await readAll(state);
  const earlier = write(state);
  // Add more transactions than fit on one page.
  for (let amount = 1; amount <= 25; amount += 1) {
    receive(String(amount));
  }
  await tick(0);
  expect(write(state).slice(25)).toEqual(earlier);
  expect(write(state)[0]).toMatch(/ 25 BTC$/);

  const pending = state.getHistoryItems()?.findLast(({ status }) => status === AggregationItemStatus.Pending);
  server.withdrawal({ transaction_id: pending?.id ?? "", status: "completed" });
  await tick(0);
  const changed = state.getHistoryItems()?.find(({ id }) => id === pending?.id);
  expect(changed).toEqual({
    ...pending,
    status: AggregationItemStatus.Completed,
    info: expect.anything(),
    front_info: expect.anything(),
  });
  expect(write(state).slice(25)).toEqual(earlier);
  expect(state.getIsRefreshing()).toBe(false);

  await state.refresh();
  expect(state.getHistoryItems()).toHaveLength(20);
});

it("keeps all loaded pages while the user is on another screen, and updates their rows afterwards", async () => {
  const { state, leave, receive, tick, server } = await start();
  // Move the withdrawals to the second page.
  for (let amount = 1; amount <= 20; amount += 1) {
    receive(String(amount));
  }
  await tick(0);
  await readAll(state);
  const earlier = write(state);
  const withdrawals = state
    .getHistoryItems()
    ?.filter(({ status }) => status === AggregationItemStatus.Pending)
    .map(({ id }) => id);
  // Leave the list while a refresh is in progress.
  const release = server.hold("wallets.transactions");
  void state.refresh();
  await tick(0);
  leave();
  release();
  for (const transaction_id of withdrawals ?? []) {
    server.withdrawal({ transaction_id, status: "completed" });
  }
  receive("7");
  await tick(0);

  state.subscribe();
  // The second withdrawal is updated even if the request for the first one fails.
  server.failNext("wallets.transactions.get");
  expect(state.getIsRefreshing()).toBe(false);
  await state.load();
  await tick(0);
  expect(write(state).slice(1)).toEqual(earlier);
  const changed = state.getHistoryItems()?.filter(({ id }) => withdrawals?.includes(id));
  expect(changed?.map(({ status }) => status)).toEqual([
    AggregationItemStatus.Pending,
    AggregationItemStatus.Completed,
  ]);
});

it("replaces all rows when the user selects another filter", async () => {
  const { state, leave, open, server, tick } = await start();
  const release = server.hold("wallets.transactions");
  const late = state.onEndReached();
  await tick(0);
  leave();
  const opening = open({ transactionFilterKind: TransactionFilterKind.Withdraw }, state);
  await tick(0);
  const earlier = write(state);
  release();
  await late;
  const { state: next } = await opening;
  expect(write(state)).toEqual(earlier);
  expect(next.getHistoryItems()?.every(({ front_info }) => front_info.frontType === "withdraw")).toBe(true);
  expect(next.getIsOutdated()).toBe(false);

  // If the server rejects the request, the rows of the previous filter must not stay.
  server.failNext("wallets.transactions");
  const { state: refused } = await open({ transactionFilterKind: TransactionFilterKind.To }, next);
  expect([refused.getHistoryItems(), refused.loadFailureFlag.isTimeoutError]).toEqual([undefined, true]);
});

it("skips no transactions if the user scrolls to the end of the list during a refresh", async () => {
  const { state, server, tick } = await start();
  const firstPage = write(state);
  await state.onEndReached();
  const earlier = write(state);
  const release = server.hold("wallets.transactions");
  const refresh = state.refresh();
  await tick(0);
  void state.onEndReached();
  release();
  await refresh;
  expect(write(state)).toEqual(firstPage);
  await state.onEndReached();
  expect(write(state)).toEqual(earlier);

  // If a refresh fails, the old list stays, and continues with its next page.
  server.failNext("wallets.transactions");
  await Promise.all([state.refresh(), state.onEndReached()]);
  await tick(0);
  expect(state.getHistoryItems()?.length).toBeGreaterThan(earlier.length);
});

it("requests the transactions of all known wallets without waiting for the wallet list to reload", async () => {
  const { state, root, server, tick, wallets, getRequests } = await start();
  server.hold("wallets.list");
  const length = state.getHistoryItems()?.length ?? 0;
  await state.onEndReached();
  expect(state.getHistoryItems()?.length).toBeGreaterThan(length);
  await root.walletStore.createWallet("ETH");
  await tick(0);
  expect(getRequests().at(-1)?.wallets_ids).toHaveLength(wallets.length + 1);
});

it("continues with the next page after the connection has been restored", async () => {
  const { state, network, connect } = await start();
  network.disconnect();
  await state.onEndReached();
  expect([state.getIsInterrupted(), state.loadFailureFlag.isTimeoutError]).toEqual([true, false]);
  await connect();
  await state.load();
  expect(new Set(state.getHistoryItems()?.map(({ id }) => id)).size).toBe(40);
});

it.each<[HistoryFilter, object]>([
  [{}, { date_to: "2025-01-15T23:59:59.999Z" }],
  [
    { from: Date.UTC(2024, 11, 5, 10), to: Date.UTC(2024, 11, 7, 10) },
    { date_from: "2024-12-05T10:00:00.000Z", date_to: "2024-12-07T23:59:59.999Z" },
  ],
  [
    { walletId: "demo-2", transactionFilterKind: TransactionFilterKind.To },
    { wallets_ids: ["demo-2"], direction: "to" },
  ],
  [{ transactionFilterKind: TransactionFilterKind.Exchange }, { types: ["exchange"] }],
])("converts the filter %j to request parameters", async (filter, expected) => {
  const { getRequests, wallets } = await start(filter);
  expect(getRequests().at(-1)).toEqual({
    wallets_ids: wallets,
    date_to: expect.any(String),
    limit: 20,
    ...expected,
  });
});
