/*
 * Tests buses, routers, waiting for an event and combined disposers, mainly for which functions
 * are called and in what order. In several tests the handlers add to one list, whose final content
 * shows who ran and when. `send` calls its handlers before it returns, so only the results of
 * `waitForEvent` need an `await`.
 */
import { afterEach, expect, it, vi } from "vitest";
import { BusImpl, batchDisposers, RouterImpl, setUnexpectedErrorReporter, waitForEvent } from ".";

const LOG_IN: unique symbol = Symbol("LOG_IN");
const LOG_OUT: unique symbol = Symbol("LOG_OUT");
type Themes = { [LOG_IN]: [id: string]; [LOG_OUT]: [] };

// The reporter is shared by the whole module, so one left behind would also receive the errors of
// later tests.
afterEach(() => setUnexpectedErrorReporter());

it("calls handlers in the order of registration, whether they listen to one event type or to all", () => {
  const router = new RouterImpl<Themes>();
  const calls: unknown[] = [];
  router.domain.listen(({ theme, args }) => calls.push([theme, ...args]));
  router.listen(LOG_IN, (id) => calls.push(`theme ${id}`));
  const forgotten = () => calls.push("domain");
  router.domain.listen(forgotten);
  router.send(LOG_OUT);
  router.domain.forget(forgotten);
  router.send(LOG_IN, "7");
  expect(calls).toEqual([[LOG_OUT], "domain", [LOG_IN, "7"], "theme 7"]);
});

it("doesn't call handlers that were added or removed during the current event", () => {
  const bus = new BusImpl<[number]>();
  const calls: string[] = [];
  const removeFirst = bus.listen((n) => {
    calls.push(`first ${n}`);
    // `removeSecond` is declared further down, which works because this handler doesn't run before
    // the first `send`.
    removeSecond();
    removeFirst();
    bus.listen((m) => calls.push(`late ${m}`));
  });
  const removeSecond = bus.listen((n) => calls.push(`second ${n}`));
  bus.listen((n) => calls.push(`third ${n}`));
  bus.send(1);
  bus.send(2);
  // During event 1 the second handler is already inactive and the late one isn't in the list being
  // iterated. Event 2 uses the new list, which holds the third and then the late handler.
  expect(calls).toEqual(["first 1", "third 1", "third 2", "late 2"]);
});

it("reports the error of a failed handler, and still calls the other handlers", () => {
  const consoleError = vi.spyOn(console, "error").mockImplementation(() => {});
  const bus = new BusImpl();
  const handler = vi.fn();
  const fault = new Error("handler");
  bus.listen(() => {
    throw fault;
  });
  bus.listen(handler);
  // The reporter fails too, so the original error has to reach the console instead, and the next
  // handler must still run.
  const report = vi.fn(() => {
    throw new Error("reporter");
  });
  setUnexpectedErrorReporter(report);
  bus.send();
  expect(report).toHaveBeenCalledExactlyOnceWith(fault);
  expect(consoleError).toHaveBeenCalledWith(fault);
  expect(handler).toHaveBeenCalledOnce();
  consoleError.mockRestore();
});

it("waits for the next event of one type, unless the caller cancels the wait", async () => {
  const router = new RouterImpl<Themes>();
  const first = waitForEvent(router, LOG_IN);
  const cancelled = waitForEvent(router, LOG_IN);
  cancelled.cancel();
  router.send(LOG_OUT);
  router.send(LOG_IN, "1");
  router.send(LOG_IN, "2");
  // Cancelling after the event has arrived changes nothing, because a promise settles only once.
  first.cancel();
  expect(await first.result).toEqual({ success: true, right: ["1"] });
  expect(await cancelled.result).toMatchObject({ success: false, left: { kind: "CANCELLATION_ERROR" } });
});

it("calls all combined disposers in order, and each of them only once", () => {
  const calls: number[] = [];
  const dispose = batchDisposers(
    () => {
      calls.push(1);
      // The list is emptied before the first disposer runs, so this nested call finds nothing to
      // do. Otherwise it would recurse without end.
      dispose();
    },
    undefined,
    () => calls.push(2),
  );
  dispose();
  dispose();
  expect(calls).toEqual([1, 2]);
});
