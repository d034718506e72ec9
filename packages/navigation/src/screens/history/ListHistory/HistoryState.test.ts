/*
 * Tests how `HistoryState` loads, extends, refreshes and filters the list of transactions. `start`
 * signs in to a demo account on a fake server and opens a first state; `open` creates further
 * ones, optionally with the rows of an earlier state. The tests then change the server's data, its
 * answers or the connection, and compare the resulting rows or the requests sent. Since paging and
 * reloading can overlap, many of them check that no row is lost or repeated.
 */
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
  // Passes on the rows of `earlier`, as when the user switches filters, then subscribes and waits
  // for the first load.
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

/**
 * Includes the amount and currency, because the two sides of an exchange share an id and would
 * otherwise look the same.
 */
const write = (state: HistoryState) =>
  (state.getHistoryItems() ?? []).map(({ id, amount, currencyCode }) => `${id} ${amount} ${currencyCode}`);

/**
 * Ends when the state reports that nothing is left, so a state that never reaches the end would
 * hang the test.
 */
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
  // There are 45 transactions, and 6 of them have two rows, which makes 51 different lines.
  expect(new Set(write(state)).size).toBe(45 + 6);
  const times = items.map(({ createdAt }) => createdAt);
  // The rows must run from newest to oldest. `toSorted` works on a copy, so the comparison doesn't
  // reorder `times` itself.
  expect(times).toEqual(times.toSorted().reverse());
});

it("shows each transaction once, even if the list is long and many new ones arrive", async () => {
  const { root, open } = await start();
  // Index 0 has a time of its own, then 1 to 3 share one, 4 to 6 the next, and so on. With a limit
  // of 20, the first page ends at index 19, inside the group 19 to 21.
  const create = (count: number, newest: number) =>
    Array.from({ length: count }, (_, index) => ({
      id: `${newest}-${index}`,
      // Give every three transactions the same time, so that each page ends in the middle of such a group.
      createdAt: new Date(newest - Math.floor((index + 2) / 3) * 1000).toISOString(),
    }));
  const all = create(162, Date.UTC(2025, 0, 1));
  vi.spyOn(root.walletTransactionsRequestHelper, "getNext").mockImplementation(
    async (_ids, _type, _side, { limit, lastCreatedAt } = {}) => {
      // The comparison includes `lastCreatedAt` itself, so a page can repeat rows that are already
      // loaded, and the state has to drop them. ISO strings in this format sort by time.
      const found = all.filter(({ createdAt }) => !lastCreatedAt || createdAt <= lastCreatedAt);
      const items = found.slice(0, limit) as AggregationItem[];
      return success({ items, remainingItems: found.length - items.length });
    },
  );
  const { state } = await open({});
  await readAll(state);
  expect(state.getHistoryItems()).toEqual(all);

  all.unshift(...create(5, Date.UTC(2025, 0, 2)));
  await state.load();
  expect(state.getHistoryItems()).toEqual(all);

  const { state: other } = await open({});
  // These 120 rows are more than a page of 20 holds, and arrive while the next older page is
  // requested. The final comparison would reveal a gap between new and old rows.
  all.unshift(...create(120, Date.UTC(2025, 0, 3)));
  await Promise.all([other.load(), other.onEndReached()]);
  await readAll(other);
  expect(other.getHistoryItems()).toEqual(all);
});

it("adds new transactions and updates pending ones without removing other rows", async () => {
  const { state, receive, tick, server } = await start();
  await readAll(state);
  const earlier = write(state);
  receive("7");
  await tick(0);
  expect(write(state)[0]).toMatch(/ 7 BTC$/);
  expect(write(state).slice(1)).toEqual(earlier);

  // The rows run from newest to oldest, so `findLast` picks the oldest pending one. It must be
  // updated although it may lie beyond the first page.
  const pending = state.getHistoryItems()?.findLast(({ status }) => status === AggregationItemStatus.Pending);
  server.withdrawal({ transaction_id: pending?.id ?? "", status: "completed" });
  await tick(0);
  const changed = state.getHistoryItems()?.find(({ id }) => id === pending?.id);
  expect(changed?.status).toBe(AggregationItemStatus.Completed);
  expect(state.getIsRefreshing()).toBe(false);
});

it("adds the transactions that were made while the user was on another screen", async () => {
  const { state, leave, receive, tick } = await start();
  await readAll(state);
  const earlier = write(state);
  // Without a subscription, the deposit must leave the rows as they are; subscribing and loading
  // again brings it in.
  leave();
  receive("7");
  await tick(0);
  expect(write(state)).toEqual(earlier);
  state.subscribe();
  await state.load();
  expect(write(state).slice(1)).toEqual(earlier);
});

it("includes the transactions of a wallet that the user has added on another device", async () => {
  const { state, server, wallets, getRequests } = await start();
  const [wallet] = server.wallets({ account: "demo" });
  // Makes the wallet list answer with one known wallet and one new one. The next request for
  // transactions must use exactly these two ids.
  server.fault({ target: "wallets.list", kind: "answer", answer: [wallet, { ...wallet, id: "new" }] });
  await state.load();
  expect(getRequests().at(-1)?.wallets_ids).toEqual([wallets[0], "new"]);
});

it("replaces all rows when the user selects another filter", async () => {
  const { state, open, server } = await start();
  // The new state starts with the rows of the previous filter. After loading, none of them may
  // remain unless they match, and the list must no longer count as outdated.
  const { state: next } = await open({ transactionFilterKind: TransactionFilterKind.Withdraw }, state);
  expect(next.getHistoryItems()?.every(({ front_info }) => front_info.frontType === "withdraw")).toBe(true);
  expect(next.getIsOutdated()).toBe(false);

  // If the server rejects the request, the rows of the previous filter must not stay.
  server.failNext("wallets.transactions");
  const { state: refused } = await open({ transactionFilterKind: TransactionFilterKind.To }, next);
  expect([refused.getHistoryItems(), refused.loadFailureFlag.isTimeoutError]).toEqual([undefined, true]);
});

it("loads the next page even if money arrives or the user refreshes the list in the meantime", async () => {
  const { state, server, receive, tick } = await start();
  const earlier = write(state);
  // Holds the answers back until `release`, so that the next page, the refresh and the deposit
  // overlap.
  const release = server.hold("wallets.transactions");
  const extending = state.onEndReached();
  const refreshing = state.refresh();
  receive("7");
  await tick(0);
  expect([state.getIsExtending(), state.getIsRefreshing()]).toEqual([true, true]);
  release();
  expect(await extending).toBe(true);
  await refreshing;
  await tick(0);
  expect([state.getIsExtending(), state.getIsRefreshing()]).toEqual([false, false]);
  expect(write(state).slice(1, earlier.length + 1)).toEqual(earlier);
  // Two pages of 20 transactions plus the deposit make 41 ids.
  expect(new Set(state.getHistoryItems()?.map(({ id }) => id)).size).toBe(41);
});

it("loads the next page without waiting for the wallet list to reload", async () => {
  const { state, server } = await start();
  // This hold is never released, so the test would hang if `onEndReached` waited for the wallets.
  server.hold("wallets.list");
  const length = state.getHistoryItems()?.length ?? 0;
  await state.onEndReached();
  expect(state.getHistoryItems()?.length).toBeGreaterThan(length);
});

it("loads the next page as soon as the app is connected again", async () => {
  const { state, network, connect } = await start();
  network.disconnect();
  // Started while offline, this same call must finish with `true` after reconnecting, without a
  // second attempt.
  const extending = state.onEndReached();
  await connect();
  expect(await extending).toBe(true);
  expect(new Set(state.getHistoryItems()?.map(({ id }) => id)).size).toBe(40);
});

// An end date is extended to the last millisecond of its day, so 10:00 on 7 December becomes
// 23:59:59.999, while the start keeps its exact time. Without an end date, the current day of the
// test clock is used.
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
  // `expected` comes last, so it replaces the defaults, such as the full list of wallets.
  // `toEqual` also rejects extra parameters, unless they are undefined.
  expect(getRequests().at(-1)).toEqual({
    wallets_ids: wallets,
    date_to: expect.any(String),
    limit: 20,
    ...expected,
  });
});
