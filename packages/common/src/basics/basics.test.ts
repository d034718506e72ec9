/*
 * Tests helpers that the package index exports, from batched publishing of load results to
 * throttling and query strings. Some of them depend on time, so the tests run on fake timers:
 * timeouts and `Date.now()` move only when a test advances or sets the clock. Queues, observables
 * and handlers are created anew in the tests that need them, while `provideDeviceFeatures` writes
 * to one shared device object.
 */
import { autorun, observable, runInAction } from "mobx";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  divideBy,
  executeWithPostpone,
  expr,
  formatQuery,
  isValidEmail,
  listenToServerEvent,
  PermissionQueueProtectorImpl,
  parseQuery,
  provideDeviceFeatures,
  randomId,
  type ServerNotificationSource,
  throttleLeading,
} from ".";

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

it("batches the results of several loads until the loads have ended, but for at most 100 ms", async () => {
  const state = observable({ wallets: 0, rates: 0 });
  const seen: string[] = [];
  const stop = autorun(() => seen.push(`${state.wallets} ${state.rates}`));
  let finish = () => {};
  const run = executeWithPostpone(
    async ({ postpone, signal }) => {
      postpone(() => {
        state.wallets = 1;
      });
      // Reads what the callback above has written, so a result of "1 1" proves that postponed
      // callbacks run in order. That "1 0" is never seen proves that both run in one batch.
      postpone(() => {
        state.rates = state.wallets;
      });
      await new Promise<void>((resolve) => {
        finish = resolve;
      });
      postpone(() => {
        state.wallets = 2;
      });
      return signal;
    },
    { signal: "of the caller" },
  );
  // One millisecond before the limit nothing is published. The next one reaches 100 ms and
  // publishes, although the load is still waiting for `finish`.
  await vi.advanceTimersByTimeAsync(99);
  expect(seen).toEqual(["0 0"]);
  await vi.advanceTimersByTimeAsync(1);
  expect(seen).toEqual(["0 0", "1 1"]);
  finish();
  expect(await run).toBe("of the caller");
  // The end of the load publishes what was postponed since the last batch. The rates stay at 1,
  // because callbacks that have already run aren't run again.
  expect(seen).toEqual(["0 0", "1 1", "2 1"]);
  // A timer left over here would mean that a batch could still fire after the load has ended.
  expect(vi.getTimerCount()).toBe(0);
  stop();
});

it("publishes the results of earlier loads even if a later load fails", async () => {
  const publish = vi.fn();
  const run = executeWithPostpone(async ({ postpone }) => {
    postpone(publish);
    throw new Error("failed");
  });
  await expect(run).rejects.toThrow("failed");
  expect(publish).toHaveBeenCalledOnce();
});

it("re-runs an observer only when the result of its expression changes", () => {
  const amount = observable.box(1);
  const render = vi.fn();
  const stop = autorun(() => render(expr(() => amount.get() > 10)));
  runInAction(() => amount.set(2));
  runInAction(() => amount.set(11));
  // The first run gives `false` for 1. The change to 2 gives `false` again and causes no run, and
  // 11 gives `true`.
  expect(render.mock.calls).toEqual([[false], [true]]);
  stop();
});

it("passes a server event on to the next handler, even if a handler fails", () => {
  let receive: Parameters<ServerNotificationSource["notification"]>[1] = () => {};
  const root = {
    tovrinWalletJsonRpcServer: {
      notification: (_method: string, handler: typeof receive) => {
        receive = handler;
        return () => {};
      },
    } as ServerNotificationSource,
  };
  // Keeps the report of the handler's error out of the test output.
  const consoleError = vi.spyOn(console, "error").mockImplementation(() => {});
  const handler = vi.fn(() => {
    throw new Error("broken handler");
  });
  const next = vi.fn();
  listenToServerEvent(root, "account_info", handler);
  receive({ type: "account_info", data: { name: "Ann" } }, undefined, next);
  // An event of another type must skip the handler but still reach `next`, which is why `next` is
  // called twice and the handler once.
  receive({ type: "push_advert" } as never, undefined, next);
  expect(handler.mock.calls).toEqual([[{ name: "Ann" }]]);
  expect(next).toHaveBeenCalledTimes(2);
  consoleError.mockRestore();
});

it("asks for one permission at a time, even if a request fails", async () => {
  const queue = new PermissionQueueProtectorImpl();
  const second = vi.fn(async () => "granted");
  let refuse = (_reason: Error) => {};
  const first = queue.requestPermission(
    () =>
      new Promise((_resolve, reject) => {
        refuse = reject;
      }),
  );
  const answer = queue.requestPermission(second);
  // The first request starts in a microtask, not inside `requestPermission`, so `refuse` is only
  // set during this wait. The wait also shows that the second request stays in the queue.
  await vi.advanceTimersByTimeAsync(1000);
  expect(second).not.toHaveBeenCalled();
  refuse(new Error("refused"));
  // The caller gets the rejection, while the queue itself swallows it and goes on to the second
  // request.
  await expect(first).rejects.toThrow("refused");
  expect(await answer).toBe("granted");
});

it("throttles calls, but accepts the next call if the clock has been set back", () => {
  const act = vi.fn();
  const press = throttleLeading(act, 500);
  press(1);
  vi.advanceTimersByTime(499);
  press(2);
  vi.advanceTimersByTime(1);
  press(3);
  // The last accepted call was at a later time than 0, so the elapsed time is negative. Treating
  // that as "too early" would block calls until the clock had caught up.
  vi.setSystemTime(0);
  press(4);
  expect(act.mock.calls).toEqual([[1], [3], [4]]);
});

it("formats and parses the query of a URL", () => {
  const text = formatQuery({ a: "1&2=3+ %", list: ["x", "y"], none: undefined, zero: 0 });
  expect(text).toBe("a=1%262%3D3%2B%20%25&list=x&list=y&zero=0");
  // A repeated key keeps its first value, so the list comes back as "x", and the number comes back
  // as text.
  expect(parseQuery(`?${text}`)).toEqual({ a: "1&2=3+ %", list: "x", zero: "0" });
  // A broken escape such as `%zz` stays as it is while `%41` next to it becomes "A". A key without
  // `=` gets an empty value, and only the first `=` separates key and value.
  expect(parseQuery("bad=%zz%41&bare&pad=a==")).toEqual({ bad: "%zzA", bare: "", pad: "a==" });
  expect(parseQuery("")).toEqual({});
});

// The domain needs a dot with text on both sides, which rules out both "ann@mail" and "ann@mail.".
it.each([
  ["ann@mail.example", true],
  ["ann@mail", false],
  ["@mail.example", false],
  ["a@b@mail.example", false],
  ["ann @mail.example", false],
  ["ann@mail.", false],
  ["", false],
])("checks whether %j is a valid e-mail address", (text, isValid) => {
  expect(isValidEmail(text)).toBe(isValid);
});

it("splits a list wherever the result of the predicate changes", () => {
  // The 6 is even like 2 and 4 but gets a run of its own, because the 1 stands between them.
  expect(divideBy([2, 4, 1, 6], (n) => n % 2 === 0)).toEqual([[2, 4], [1], [6]]);
  expect(divideBy([], () => true)).toEqual([]);
});

it("creates random ids from the random bytes that the device provides", () => {
  expect(randomId()).toMatch(/^[\da-f]{32}$/);
  // Stays in effect for the tests that run after this one in the file. The byte 10 is "0a" in hex,
  // and 16 such bytes give the 32 digits.
  provideDeviceFeatures({ randomBytes: (count) => new Uint8Array(count).fill(10) });
  expect(randomId()).toBe("0a".repeat(16));
});
