/*
 * Drives `WebSocketConnectionTunnelImpl` with fake sockets and fake timers. Tests replace
 * `createSocket` to control when a socket arrives or whether creating it fails, then open, break
 * or close the sockets by hand. The listeners write status changes and traffic to the single list
 * `events`, so the order between the two kinds is checked as well. The tunnel holds events back
 * until a timer fires, which is why many steps advance the clock by 0 ms.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { type Either, ErrorRepositoryImpl, error, success, waitForEvent } from "../basics";
import {
  ConnectionStateService,
  ConnectionStatus,
  TUNNEL_INCOMING_ERROR,
  TUNNEL_INCOMING_MESSAGE,
  WebSocketConnectionTunnelImpl,
} from ".";

/**
 * Stands in for a `WebSocket` whose state changes and events happen only when a test asks for
 * them. Events are dispatched synchronously, so the tunnel's handlers have finished when a method
 * such as `break` or `close` returns.
 */
class FakeSocket extends EventTarget {
  readyState = ConnectionStatus.Connecting;
  readonly sent: string[] = [];

  /**
   * `||=` only replaces a falsy state, so this relies on `Connecting` being 0, as in the WebSocket
   * standard.
   */
  open(): void {
    // Android can send the "open" event after the app has closed the socket. In that case, `readyState` stays `Closed`.
    this.readyState ||= ConnectionStatus.Open;
    this.dispatchEvent(new Event("open"));
  }
  receive(data: unknown): void {
    this.dispatchEvent(new MessageEvent("message", { data }));
  }
  /** Simulates a lost connection on a phone, where only the "close" event contains the reason. */
  break(reason: string): void {
    this.readyState = ConnectionStatus.Closed;
    // The "error" event comes first and has no reason, so the tunnel can only report the reason
    // once it has seen "close".
    this.dispatchEvent(new Event("error"));
    this.dispatchEvent(Object.assign(new Event("close"), { reason }));
  }
  send(text: string): void {
    this.sent.push(text);
  }
  close(): void {
    this.readyState = ConnectionStatus.Closed;
    this.dispatchEvent(new Event("close"));
  }
}

let sockets: FakeSocket[];
let createSocket: () => Promise<Either<WebSocket>>;
let tunnel: WebSocketConnectionTunnelImpl;
let events: string[];

beforeEach(() => {
  vi.useFakeTimers();
  sockets = [];
  events = [];
  createSocket = async () => {
    const socket = new FakeSocket();
    sockets.push(socket);
    return success(socket as unknown as WebSocket);
  };
  // The inner arrow function reads `createSocket` at each connection attempt, so a test can
  // replace it after the tunnel has been created.
  tunnel = new WebSocketConnectionTunnelImpl(
    { errorRepository: new ErrorRepositoryImpl() },
    { create: () => createSocket() },
  );
  // Indexing the enum with its numeric value gives the name, such as "Open".
  tunnel.status.domain.listen(({ theme }) => events.push(ConnectionStatus[theme]));
  tunnel.io.domain.listen(({ theme, args: [content] }) => {
    events.push(`${theme.description} ${typeof content === "string" ? content : content.description}`);
  });
});
afterEach(() => {
  vi.useRealTimers();
});

it("delays events until the caller can add listeners, even if the socket opens immediately", async () => {
  const socket = new FakeSocket();
  createSocket = async () => {
    // Two nested microtasks open the socket at about the time `reconnect` returns, before the
    // caller has added a listener.
    queueMicrotask(() => queueMicrotask(() => socket.open()));
    return success(socket as unknown as WebSocket);
  };
  await tunnel.reconnect();
  await Promise.resolve();
  const opened = waitForEvent(tunnel.status, ConnectionStatus.Open);
  // The message arrives before "Open" has been reported, but the log must still show it after
  // "Open".
  socket.receive("hello");
  vi.advanceTimersByTime(0);
  expect(await opened.result).toEqual(success([]));
  expect(await tunnel.send("hi")).toEqual(success());
  socket.break("Chain validation failed");
  expect(socket.sent).toEqual(["hi"]);
  expect(events).toEqual([
    "Connecting",
    "Open",
    "TUNNEL_INCOMING_MESSAGE hello",
    "TUNNEL_OUTGOING_MESSAGE hi",
    "TUNNEL_INCOMING_ERROR Chain validation failed",
    "Closed",
  ]);
});

// Covers three states: no socket at all, a socket that is still connecting, and an open socket
// with an aborted signal. Each refused message is also reported as an outgoing error.
it("returns an error instead of sending if the socket isn't open or the caller has cancelled", async () => {
  expect(await tunnel.send("a")).toMatchObject({ left: { kind: "NETWORK_ERROR" } });
  await tunnel.reconnect();
  expect(await tunnel.send("b")).toMatchObject({ left: { kind: "NETWORK_ERROR" } });
  sockets[0]?.open();
  expect(await tunnel.send("c", { signal: AbortSignal.abort() })).toMatchObject({
    left: { kind: "CANCELLATION_ERROR" },
  });
  expect(sockets[0]?.sent).toEqual([]);
  expect(events.filter((event) => event.startsWith("TUNNEL_OUTGOING_ERROR"))).toHaveLength(3);
});

it("reports an error and a closed connection if no socket can be created", async () => {
  const failure = error({ kind: "UNKNOWN_ERROR", description: "no device id" } as const);
  createSocket = async () => failure;
  expect(await tunnel.reconnect()).toEqual(failure);
  expect(events).toEqual([]);
  // The caller gets the failure as the return value first. The events follow when the timer fires,
  // and there is no "Connecting" because no socket existed.
  vi.advanceTimersByTime(0);
  expect(events).toEqual(["TUNNEL_INCOMING_ERROR no device id", "Closed"]);
});

describe("overlapping calls", () => {
  it.each(["reconnect", "disconnect"] as const)(
    "closes the socket of an unfinished connection attempt if the next call is %s",
    async (wish) => {
      await tunnel.reconnect();
      sockets[0]?.open();
      vi.advanceTimersByTime(0);
      const late = new FakeSocket();
      let deliver = (_socket: Either<WebSocket>) => {};
      const createNow = createSocket;
      // Holds back the socket of the next attempt until `deliver` is called.
      createSocket = () =>
        new Promise((resolve) => {
          deliver = resolve;
        });
      const overtaken = tunnel.reconnect();
      // The overtaken call already waits for its own promise, so restoring the function here only
      // affects the call that follows.
      createSocket = createNow;
      await tunnel[wish]();
      deliver(success(late as unknown as WebSocket));
      expect(await overtaken).toMatchObject({ success: false, left: { kind: "NETWORK_ERROR" } });
      // The late socket opens after its attempt has been overtaken. Nothing from it may reach the
      // log, which shows only the first connection and the outcome of the last call.
      late.open();
      vi.runAllTimers();
      expect(events).toEqual(["Connecting", "Open", wish === "reconnect" ? "Connecting" : "Closed"]);
    },
  );
});

it("closes a socket that still opens after the caller has disconnected", async () => {
  await tunnel.reconnect();
  const socket = sockets[0] as FakeSocket;
  // Android ignores `close` until the socket is open.
  const close = vi.spyOn(socket, "close").mockImplementationOnce(() => {});
  await tunnel.disconnect();
  // The first `close` had no effect, so the socket can still open. The tunnel has to keep
  // listening and close it again, without ever reporting "Open".
  expect(close).toHaveBeenCalledOnce();
  socket.open();
  expect(close).toHaveBeenCalledTimes(2);
  vi.runAllTimers();
  expect(events).toEqual(["Connecting", "Closed"]);
});

it("reports the status and the error of the latest socket", async () => {
  const state = new ConnectionStateService({ connection: tunnel });
  const dispose = state.subscribe();
  expect([state.latestStatus, state.id]).toEqual([ConnectionStatus.Closed, undefined]);
  await tunnel.reconnect();
  vi.advanceTimersByTime(0);
  const firstId = tunnel.getId();
  sockets[0]?.break("gone");
  // The id and the error of a lost connection stay available until the next connection replaces
  // them.
  expect(state).toMatchObject({
    latestStatus: ConnectionStatus.Closed,
    id: firstId,
    latestError: { kind: "NETWORK_ERROR", description: "gone" },
  });
  await tunnel.reconnect();
  vi.advanceTimersByTime(0);
  sockets[1]?.open();
  expect(state).toMatchObject({ latestStatus: ConnectionStatus.Open, latestError: undefined });
  expect(state.id).not.toBe(firstId);
  dispose();
  await tunnel.disconnect();
  // After `dispose`, the service no longer follows the tunnel, so it keeps the last status it saw.
  expect(state.latestStatus).toBe(ConnectionStatus.Open);
});

// Runs 5000 random steps with overlapping calls, failures and late events. Every socket sends its
// own index as text, so a tunnel id that receives two different texts reveals a mix-up.
it("never mixes up the messages of two sockets, no matter when connections fail", async () => {
  let seed = 7;
  const random = (below: number) => {
    // The fixed seed repeats the same sequence in every run, so a failure can be reproduced. The
    // first draw is 7 * 48271 = 337897, so `random(4)` returns 1. The products stay below 2^53 and
    // are therefore exact.
    seed = (seed * 48271) % 2147483647;
    return seed % below;
  };
  const ids = new Map<string | undefined, string>();
  createSocket = async () => {
    // Creating a socket takes 0 to 3 microtask turns, so a later attempt can overtake an earlier
    // one.
    for (let turns = random(4); turns > 0; turns -= 1) {
      await Promise.resolve();
    }
    if (random(5) === 0) {
      return error({ kind: "UNKNOWN_ERROR" });
    }
    const socket = new FakeSocket();
    sockets.push(socket);
    return success(socket as unknown as WebSocket);
  };
  const mixedUp: string[] = [];
  tunnel.io.listen(TUNNEL_INCOMING_MESSAGE, (text) => {
    const id = tunnel.getId();
    if ((ids.get(id) ?? text) !== text) {
      mixedUp.push(`${text} on ${id}`);
    }
    ids.set(id, text);
  });
  tunnel.io.listen(TUNNEL_INCOMING_ERROR, () => {
    // Reconnecting inside a listener checks that the tunnel copes with a call while it is still
    // delivering events.
    if (random(3) === 0) {
      void tunnel.reconnect();
    }
  });
  const outcomes: Promise<unknown>[] = [];
  for (let step = 0; step < 5000; step += 1) {
    // Picks one of the latest three sockets, so replaced sockets keep sending too. With 10 sockets
    // and a draw of 2, the index is 7. Without any socket, it is 0 and `socket` is undefined.
    const index = Math.max(0, sockets.length - 1 - random(3));
    const socket = sockets[index];
    [
      () => outcomes.push(tunnel.reconnect()),
      () => outcomes.push(tunnel.disconnect()),
      () => socket?.open(),
      () => socket?.receive(String(index)),
      () => socket?.break("cut"),
      () => vi.advanceTimersByTime(0),
      () => vi.advanceTimersByTime(0),
    ][random(7)]?.();
    socket?.receive(String(index));
    // Skipping the wait in about half of the steps makes several calls start before any promise
    // continues.
    if (random(2) === 0) {
      await Promise.resolve();
    }
  }
  await Promise.all(outcomes);
  await tunnel.disconnect();
  vi.runAllTimers();
  // Without enough connections that received messages, an empty `mixedUp` would prove little.
  expect(ids.size).toBeGreaterThan(50);
  expect(mixedUp).toEqual([]);
  expect(events.at(-1)).toBe("Closed");
  // Sockets of overtaken attempts must be closed too, or they would stay connected unnoticed.
  expect(sockets.filter(({ readyState }) => readyState !== ConnectionStatus.Closed)).toEqual([]);
  expect(vi.getTimerCount()).toBe(0);
});
