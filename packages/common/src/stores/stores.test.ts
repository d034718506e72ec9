/*
 * Tests the stores against a fake `Server` whose answers are released by hand, which lets a test
 * reorder, delay or fail them. A table wraps several stores in the same `refresh`, `read` and
 * `reset` functions, and one suite checks the common loading rules on each entry. The tests after
 * it cover behaviour that is specific to one store. A typical test starts a refresh, answers its
 * call and only then awaits the refresh, because awaiting it first would never finish.
 */
import type { CryptoCurrency, FiatCurrency, Rate, RatePoint, ServerEvent, Wallet } from "api";
import { autorun } from "mobx";
import { beforeEach, describe, expect, it } from "vitest";
import {
  CANCELLATION_ERROR,
  type Either,
  type ErrorObject,
  error,
  executeWithPostpone,
  type LoadOptions,
  type ServerNotificationSource,
  success,
  TIMEOUT_ERROR,
  UNKNOWN_ERROR,
} from "../basics";
import type { CallOptions, JsonRpcCaller } from "../connection";
import {
  CurrenciesRateHistoryStoreImpl,
  CurrenciesRateStoreService,
  CurrencyStoreImpl,
  LastTransactionStoreService,
  WALLET_BALANCE_UPDATE,
  WALLET_CREATE,
  WALLET_VISIBILITY_CHANGE,
  WalletStoreService,
  WalletsBalanceHistoryStoreImpl,
} from ".";

const timeout: ErrorObject = { kind: TIMEOUT_ERROR };

/** A server that answers when the test tells it to, in any order. */
class Server {
  /**
   * Pending calls, oldest first. `answer` resolves the promise that the store is waiting for.
   */
  readonly calls: { method: string; params: unknown; answer(result: Either<unknown>): void }[] = [];
  private readonly _handlers: Parameters<ServerNotificationSource["notification"]>[1][] = [];

  /**
   * There is no account, so the fiat currency is `undefined` both when a balance history is loaded
   * and when it is read. The two match, and `getHistory` returns the history.
   */
  readonly accountStore = {};

  readonly tovrinWalletJsonRpcClient = {
    call: (method: string, params: unknown) => this._ask(method, params),
  } as JsonRpcCaller;

  readonly tovrinWalletJsonRpcServer = {
    notification: (_method, handler) => {
      // The method is ignored and `send` passes an event to every handler, so picking events by
      // type is left to the code that registers the handler.
      this._handlers.push(handler as (typeof this._handlers)[number]);
      return () => this._handlers.splice(this._handlers.indexOf(handler as never), 1);
    },
  } as ServerNotificationSource;

  readonly walletTransactionsRequestHelper = {
    getNext: (ids: Set<string>, _type: undefined, _direction: undefined, range: object, _?: CallOptions) =>
      this._ask("transactions", [[...ids], range]) as Promise<Either<{ items: string[] }>>,
  };

  /** Answers the oldest pending call. */
  answer(right: unknown): void {
    // This only resolves the promise. The store continues in a later microtask, so a test has to
    // await the refresh before it reads the result. If no call is pending, nothing happens.
    this.calls.shift()?.answer(success(right));
  }

  fail(left = timeout): void {
    this.calls.shift()?.answer(error(left));
  }

  send(event: ServerEvent): void {
    for (const handler of this._handlers) {
      handler(event as never, undefined, () => {});
    }
  }

  private _ask(method: string, params: unknown): Promise<Either<unknown>> {
    // The executor runs synchronously, so the call is already in `calls` when the store method
    // returns its promise. That is why tests can answer right after they start a refresh.
    return new Promise((answer) => this.calls.push({ method, params, answer }));
  }
}

let server: Server;
// A new server for each test keeps pending calls and handlers from leaking into the next one.
beforeEach(() => {
  server = new Server();
});

function wallet(id: string, total = "0"): Wallet {
  return { id, currency: "BTC", total, is_visible: true, addresses: [] };
}
/**
 * `last_updated` is constant, so two rates for the same pair with the same value are structurally
 * equal and count as unchanged.
 */
const rate = (from: string, value: string): Rate => ({ from, to: "EUR", rate: value, last_updated: "" });
const crypto = (code: string) => ({ code, name: code }) as CryptoCurrency;
const fiat = (code: string): FiatCurrency => ({ code, name: code });

interface Case {
  refresh(options?: LoadOptions): Promise<Either<unknown>>;
  read(): unknown;
  reset(): void;
  /** Two answers of the server, and the values that the store returns for them. */
  answers: [unknown, unknown];
  values: [unknown, unknown];
}

/**
 * The entries are functions because `server` isn't set yet when this table is built. Each test
 * creates its own store with the current server.
 */
const stores: Record<string, () => Case> = {
  wallets: () => {
    const store = new WalletStoreService(server);
    return {
      refresh: (options) => store.refreshWallets(options),
      read: () => store.getWallets(),
      reset: () => store.reset(),
      answers: [[wallet("A")], [wallet("B")]],
      values: [[wallet("A")], [wallet("B")]],
    };
  },
  "crypto currencies": () => {
    const store = new CurrencyStoreImpl(server);
    return {
      refresh: (options) => store.refreshCryptoCurrencies(options),
      read: () => store.getCryptoCurrencies(),
      reset: () => store.reset(),
      answers: [[crypto("BTC")], [crypto("ETH")]],
      values: [[crypto("BTC")], [crypto("ETH")]],
    };
  },
  "fiat currencies": () => {
    const store = new CurrencyStoreImpl(server);
    return {
      refresh: (options) => store.refreshFiatCurrencies(options),
      // Reads one record by its code instead of the list. Both answers contain `EUR` under
      // different names, so the name shows which answer is stored.
      read: () => store.getFiatCurrency("EUR"),
      reset: () => store.reset(),
      answers: [[{ code: "EUR", name: "Euro" }], [fiat("EUR")]],
      values: [{ code: "EUR", name: "Euro" }, fiat("EUR")],
    };
  },
  rates: () => {
    const store = new CurrenciesRateStoreService(server);
    return {
      refresh: (options) => store.refreshRate("BTC", "EUR", options),
      read: () => store.getRate("BTC", "EUR"),
      reset: () => store.reset(),
      answers: [{ items: [rate("BTC", "1")] }, { items: [rate("BTC", "2")] }],
      values: [rate("BTC", "1"), rate("BTC", "2")],
    };
  },
  "balance history": () => {
    const store = new WalletsBalanceHistoryStoreImpl(server);
    return {
      refresh: (options) => store.refreshHistory(options),
      read: () => store.getHistory(),
      reset: () => store.reset(),
      answers: [{ items: [] }, { items: [{ amount: 1, timestamp: "" }] }],
      values: [{ items: [] }, { items: [{ amount: 1, timestamp: "" }] }],
    };
  },
  "last transaction": () => {
    const store = new LastTransactionStoreService<string>(server);
    return {
      refresh: (options) => store.refreshLastTransaction(new Set(["A"]), options),
      read: () => store.getLastTransaction(),
      reset: () => store.reset(),
      answers: [{ items: ["old"] }, { items: ["new"] }],
      values: ["old", "new"],
    };
  },
};

describe.each(Object.entries(stores))("%s store", (_name, create) => {
  it("keeps the latest successful answer of the server", async () => {
    const { refresh, read, reset, answers, values } = create();
    expect(read()).toBeUndefined();
    const earlier = refresh();
    const later = refresh();
    // Moves the later call to the front, so that it is answered first and the earlier one arrives
    // out of date.
    server.calls.reverse();
    server.answer(answers[1]);
    expect((await later).success).toBe(true);
    expect(read()).toEqual(values[1]);
    server.answer(answers[0]);
    // The outdated load still succeeds for its caller. Only the store ignores its result.
    expect(await earlier).toMatchObject({ success: true, right: expect.anything() });
    expect(read()).toEqual(values[1]);

    const failing = refresh();
    server.fail();
    expect(await failing).toEqual(error(timeout));
    expect(read()).toEqual(values[1]);

    // The load starts before `reset` and is answered after it, so its result must not bring the
    // cleared value back.
    const late = refresh();
    reset();
    server.answer(answers[0]);
    await late;
    expect(read()).toBeUndefined();
  });

  it("ignores the answer to a cancelled load", async () => {
    const { refresh, read, answers, values } = create();
    const controller = new AbortController();
    const running = refresh({ signal: controller.signal });
    controller.abort("left");
    server.answer(answers[0]);
    const cancelled = error({ kind: CANCELLATION_ERROR, raw: "left" });
    expect(await running).toEqual(cancelled);
    // The signal is already aborted here, so `load` returns before it calls the server. The empty
    // `server.calls` below confirms this, while the first refresh covers an abort during a call.
    expect(await refresh({ signal: controller.signal })).toEqual(cancelled);
    expect([read(), server.calls]).toEqual([undefined, []]);

    // Publishing is held back until the callback has finished. The load has succeeded inside it,
    // but the store shows the value only afterwards.
    await executeWithPostpone(async (options) => {
      const load = refresh(options);
      server.answer(answers[0]);
      expect((await load).success).toBe(true);
      expect(read()).toBeUndefined();
    });
    expect(read()).toEqual(values[0]);
  });
});

describe("wallets", () => {
  let store: WalletStoreService;
  beforeEach(() => {
    store = new WalletStoreService(server);
    store.subscribe();
  });

  async function load(...wallets: Wallet[]): Promise<void> {
    const refresh = store.refreshWallets();
    server.answer(wallets);
    await refresh;
  }

  it("re-runs observers of a wallet only if that wallet has changed", async () => {
    await load(wallet("A", "1"), wallet("B", "2"), wallet("C", "3"));
    const [a, b, c] = store.getWallets() ?? [];
    const reruns: string[] = [];
    // No wallet "D" exists yet. MobX also tracks lookups of absent keys, so this observer runs
    // again once "D" is added.
    for (const id of ["A", "B", "C", "D"]) {
      autorun(() => reruns.push(`${id} ${store.getWalletById(id)?.total}`));
    }
    autorun(() => reruns.push(`all ${store.getWallets()?.length}`));
    // `autorun` runs its function once immediately. Emptying the array drops these first runs, so
    // that only later re-runs are counted.
    reruns.length = 0;

    server.send({ type: "wallet_visibility_change", data: wallet("B", "20") });
    // The observer of the list runs too, although the length is still 3, because replacing a
    // record creates a new array.
    expect(reruns).toEqual(["B 20", "all 3"]);
    expect(store.getWallets()).toEqual([a, { ...b, total: "20" }, c]);
    expect([store.getWalletById("A"), store.getWallets()?.[2]]).toEqual([a, c]);
    // `toBe` checks the identity: an unchanged wallet has to remain the same object, not just an
    // equal one.
    expect(store.getWalletById("A")).toBe(a);
    reruns.length = 0;

    await load(wallet("A", "1"), wallet("B", "20"), wallet("C", "3"));
    // The server sent new objects with the same content in the same order, so neither the records
    // nor the list count as changed.
    expect(reruns).toEqual([]);
    await load(wallet("C", "3"), wallet("D", "4"), wallet("A", "1"));
    // "A" and "C" only moved, so their own observers stay quiet. "B" was removed and "D" added,
    // which leaves the length at 3. Sorting makes the check independent of the order in which
    // observers run.
    expect(reruns.sort()).toEqual(["B undefined", "D 4", "all 3"]);
    expect(store.getWallets()?.[2]).toBe(a);
    expect(store.getWalletsByCode("BTC")).toHaveLength(3);
    expect(store.getWalletsByCode("ETH")).toEqual([]);
  });

  it("keeps changes that arrive while the list of wallets is loading", async () => {
    await load(wallet("A", "1"), wallet("B", "2"));
    const refresh = store.refreshWallets();
    // This change and the next one arrive after the refresh has started, so they are newer than
    // the list that answers it.
    server.send({ type: "wallet_visibility_change", data: wallet("A", "10") });
    server.send({ type: "wallet_create", data: wallet("C") });
    server.answer([wallet("A", "1"), wallet("B", "3")]);
    await refresh;
    // "A" keeps 10 instead of the older 1, "B" takes 3 from the list because no event changed it,
    // and "C" is appended although the list lacks it.
    expect(store.getWallets()).toEqual([wallet("A", "10"), wallet("B", "3"), wallet("C")]);
    // This load starts after both changes, so its list replaces them: "A" becomes 11, and "B" and
    // "C" disappear.
    await load(wallet("A", "11"));
    expect(store.getWallets()).toEqual([wallet("A", "11")]);
  });

  it("stores a changed wallet as soon as the server has confirmed the change", async () => {
    const events: unknown[] = [];
    store.events.domain.listen(({ theme, args }) => events.push([theme, ...args]));
    const first = store.createWallet("BTC");
    expect(server.calls[0]).toMatchObject({
      method: "wallets.create",
      params: { currency: "BTC", name: "" },
    });
    server.answer({ wallet: wallet("A") });
    expect(await first).toEqual(success(wallet("A")));
    // Before the list is loaded, a created wallet can be found by its id, but it doesn't make the
    // list count as loaded.
    expect([store.getWalletById("A"), store.getWallets(), store.isLoaded()]).toEqual([
      wallet("A"),
      undefined,
      false,
    ]);

    await load(wallet("A"));
    // Each entry holds the change to make, the expected method and parameters, and the wallet that
    // the server answers with. The order matters, because the last two entries change the wallet
    // "B" that the first one creates.
    const changes: [() => Promise<Either<Wallet>>, string, object, Wallet][] = [
      [() => store.createWallet("ETH", "x"), "wallets.create", { currency: "ETH", name: "x" }, wallet("B")],
      [
        () => store.updateWalletVisibility("A", false),
        "wallets.update",
        { wallet_id: "A", is_visible: false },
        { ...wallet("A"), is_visible: false },
      ],
      [
        () => store.createAddress("B", "net"),
        "wallets.addresses.create",
        { wallet_id: "B", network: "net" },
        wallet("B", "1"),
      ],
      [
        () => store.updateAddress("B", "0x", "mine"),
        "wallets.addresses.update",
        { wallet_id: "B", address: "0x", description: "mine" },
        wallet("B", "2"),
      ],
    ];
    for (const [change, method, params, changed] of changes) {
      const running = change();
      // `toMatchObject` accepts extra properties, such as the undefined `type` that
      // `createAddress` passes on.
      expect(server.calls[0]).toMatchObject({ method, params });
      server.answer({ wallet: changed });
      expect(await running).toEqual(success(changed));
      expect(store.getWalletById(changed.id)).toEqual(changed);
    }
    // "B" was stored three times but is listed once, because a known wallet is replaced in its
    // place.
    expect(store.getWallets()?.map(({ id }) => id)).toEqual(["A", "B"]);
    // Changes made through the store's own methods don't send anything by themselves. Only server
    // events do.
    expect(events).toEqual([]);

    server.send({ type: "wallet_create", data: wallet("C") });
    server.send({ type: "wallet_visibility_change", data: wallet("A") });
    // The list is loaded, so this event starts a refresh, which the next line answers.
    server.send({ type: "wallet_balance_update" });
    server.answer([wallet("A"), wallet("B"), wallet("C", "5")]);
    // The store starts that refresh itself and the test has no promise to await, so it polls for
    // the result.
    await expect.poll(() => store.getWalletById("C")?.total).toBe("5");
    expect(events).toEqual([
      [WALLET_CREATE, wallet("C")],
      [WALLET_VISIBILITY_CHANGE, wallet("A")],
      [WALLET_BALANCE_UPDATE],
    ]);

    const failing = store.updateWalletVisibility("A", false);
    server.fail();
    expect(await failing).toEqual(error(timeout));
    const late = store.updateWalletVisibility("A", false);
    store.reset();
    server.answer({ wallet: wallet("A") });
    await late;
    expect([store.getWalletById("A"), store.isLoaded()]).toEqual([undefined, false]);
  });
});

it("loads several exchange rates with one call to the server", async () => {
  const store = new CurrenciesRateStoreService(server);
  expect(await store.batchRefreshRates([])).toEqual([]);
  const reruns: string[] = [];
  for (const code of ["BTC", "ETH"]) {
    autorun(() => reruns.push(`${code} ${store.getRate(code, "EUR")?.rate}`));
  }
  reruns.length = 0;
  // "BTC" occurs twice to test duplicates, and the server won't return a rate for "XYZ".
  const pairs = ["BTC", "ETH", "BTC", "XYZ"].map((from) => ({ from, to: "EUR" }));
  const batch = store.batchRefreshRates(pairs);
  // The four pairs become three, because the duplicate is requested once. A single entry also
  // proves that the empty batch above didn't call the server.
  expect(server.calls.map(({ params }) => params)).toEqual([{ pairs: [pairs[0], pairs[1], pairs[3]] }]);
  // The answer has another order than the request and lacks "XYZ". The results must still follow
  // `pairs`, with the rate for "BTC" in both of its places.
  server.answer({ items: [rate("ETH", "2"), rate("BTC", "1")] });
  expect(await batch).toEqual([
    success(rate("BTC", "1")),
    success(rate("ETH", "2")),
    success(rate("BTC", "1")),
    error(expect.objectContaining({ kind: UNKNOWN_ERROR })),
  ]);
  const again = store.batchRefreshRates(pairs);
  server.answer({ items: [rate("ETH", "3"), rate("BTC", "1")] });
  await again;
  // The second batch returns the same rate for "BTC", so only the observer of "ETH" runs again.
  expect(reruns).toEqual(["ETH 2", "BTC 1", "ETH 3"]);

  const failing = store.batchRefreshRates(pairs.slice(0, 2));
  server.fail();
  // One failed call gives every pair the same error.
  expect(await failing).toEqual([error(timeout), error(timeout)]);
});

it("returns an error if the latest attempt to load a rate history has failed", async () => {
  const store = new CurrenciesRateHistoryStoreImpl(server);
  const read = () => ["BTC", "ETH"].map((code) => store.getLatestHistoryRes(code, "EUR", "month"));
  const points: RatePoint[] = [{ rate: "1", timestamp: "2024-03-05T00:00:00.000Z" }];

  // "ETH" comes first here, while `read` starts with "BTC". The expected results are therefore in
  // opposite orders below.
  const batch = store.refreshLatestHistoryBatched(new Set(["ETH", "BTC"]), "EUR", "month");
  expect(server.calls[0]?.params).toEqual({ currencies: ["ETH", "BTC"], fiat: "EUR", period: "month" });
  server.answer({ items: [{ currency: "BTC", points }] });
  const unknown = error(expect.objectContaining({ kind: UNKNOWN_ERROR }));
  expect(await batch).toEqual([unknown, success(points)]);
  expect(read()).toEqual([success(points), unknown]);

  const controller = new AbortController();
  // The controller can serve as the options because it has a `signal` property.
  const cancelled = store.refreshLatestHistoryRes("BTC", "EUR", "month", controller);
  controller.abort();
  server.fail({ kind: CANCELLATION_ERROR });
  expect(await cancelled).toMatchObject(error({ kind: CANCELLATION_ERROR }));
  // A cancelled load leaves the earlier points readable, whereas the timeout below replaces them
  // with its error.
  expect(read()[0]).toEqual(success(points));

  const failing = store.refreshLatestHistoryRes("BTC", "EUR", "month");
  server.fail();
  expect(await failing).toEqual(error(timeout));
  expect(read()[0]).toEqual(error(timeout));
  // Histories are kept per period, so loading a month says nothing about a day.
  expect(store.getLatestHistoryRes("BTC", "EUR", "day")).toBeUndefined();

  store.reset();
  expect(read()).toEqual([undefined, undefined]);
});

it("reloads the last transaction when the balance of a wallet changes", async () => {
  const store = new LastTransactionStoreService<string>(server);
  const dispose = store.subscribe();
  const change: ServerEvent = { type: "wallet_balance_update", data: wallet("A") };
  store.activateTransactionsUpdate();
  // Updates are active, but no wallets are known yet, so the event must not cause a call.
  server.send(change);
  expect(await store.refreshLastTransaction(new Set())).toEqual(success(null));
  expect(server.calls).toEqual([]);

  const refresh = store.refreshLastTransaction(new Set(["A", "B"]));
  server.answer({ items: ["first"] });
  expect(await refresh).toEqual(success("first"));
  store.activateTransactionsUpdate();
  server.send(change);
  // The event carries only wallet "A", but the reload asks for both wallets of the last refresh.
  expect(server.calls.map(({ params }) => params)).toEqual([[["A", "B"], { limit: 1 }]]);
  server.answer({ items: ["second"] });
  await expect.poll(() => store.getLastTransaction()).toBe("second");

  store.deactivateTransactionsUpdate();
  // An event that arrives while updates are inactive is dropped. Activating them again doesn't
  // make up for it.
  server.send(change);
  store.activateTransactionsUpdate();
  dispose();
  // Updates are active again at this point, so it is the disposed subscription that prevents a
  // call.
  server.send(change);
  expect(server.calls).toEqual([]);
});
