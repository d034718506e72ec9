/*
 * Tests the JSON-RPC layer in both directions: which frames count as messages, how handlers for
 * the server's messages are chained, and what a caller gets back when a call fails. Frames are
 * either injected with `network.deliver`, which allows malformed ones, or sent by the test server.
 * Failed calls resolve to a result with `left` instead of rejecting, and `unansweredCall` in it
 * tells whether the request had left the app. Log lines and error messages must not reveal what
 * was transmitted.
 */
import { CommonErrorCode } from "api";
import { CANCELLATION_ERROR, GENERAL_JSON_RPC_ERROR, NETWORK_ERROR, success, TIMEOUT_ERROR } from "common";
import { expect, it, vi } from "vitest";
import { createTestRoot, type TestRoot } from "../testing";
import { createJsonRpcTimeoutErrorMessage, isRequest, isResponse, type JsonRpcHandler } from ".";

// The two flags are the expected results of `isRequest` and `isResponse`. An id of null is valid
// for a request, but a response without any id is rejected, and so are a numeric version and a
// batch in an array.
it.each([
  [{ jsonrpc: "2.0", method: "event" }, true, false],
  [{ jsonrpc: "2.0", method: "event", id: null }, true, false],
  [{ jsonrpc: "2.0", result: null, id: 7 }, false, true],
  [{ jsonrpc: "2.0", error: { code: 1 }, id: "a" }, false, true],
  [{ jsonrpc: "2.0", result: 1 }, false, false],
  [{ jsonrpc: "2.0", method: "event", id: {} }, false, false],
  [{ jsonrpc: "2.0", method: 1 }, false, false],
  [{ jsonrpc: 2.0, method: "event" }, false, false],
  [{ jsonrpc: "2.0 ", result: 1, id: 7 }, false, false],
  [[{ jsonrpc: "2.0", method: "event" }], false, false],
  [null, false, false],
])("distinguishes requests, responses and invalid messages: %j", (message, request, response) => {
  expect([isRequest(message), isResponse(message)]).toEqual([request, response]);
});

it.each(['{"token": "sesame"', '"sesame"', '{"sesame": 1}', '[{"jsonrpc": "2.0", "method": "event"}]', ""])(
  "ignores the invalid message %j without logging its content",
  async (frame) => {
    const { root, network, signIn } = await createTestRoot();
    await signIn("empty");
    const handler = vi.fn();
    root.tovrinWalletJsonRpcServer.notification("event", handler);
    // Toggled after signing in, so that the only record is the one about the invalid frame.
    root.debug.toggleLog();
    network.deliver(frame);
    expect(handler).not.toHaveBeenCalled();
    // The log mentions just the length: the frame "sesame" with its quotes is reported as 8
    // characters.
    expect(root.log.records.map(({ content }) => content.body)).toEqual([
      expect.stringMatching(new RegExp(`dropped ${frame.length} characters`)),
    ]);
    expect(root.log.records[0]?.content.body).not.toMatch(/sesame|method/);
    // An invalid frame mustn't break the connection, so a normal call still has to work.
    expect(await root.tovrinWalletJsonRpcClient.call("config.exchange", {})).toEqual(
      success({ is_active: true }),
    );
  },
);

it("calls the newest message handler first, and never one that was removed", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("empty");
  const calls: string[] = [];
  // A handler passes the message on by calling `next`. One created with `isLast` ends the chain.
  const create = (name: string, isLast = false): JsonRpcHandler => {
    return (_event, _responder, next) => {
      calls.push(name);
      if (!isLast) {
        next();
      }
    };
  };
  const register = (handler: JsonRpcHandler) => root.tovrinWalletJsonRpcServer.call("event", handler);
  const push = async () => {
    server.event({ account: "empty", event: { type: "account_info", data: {} } });
    await tick(0);
    // Returns the recorded names and empties the list for the next push.
    return calls.splice(0);
  };
  const a = create("a");
  const unregisterA = register(a);
  const unregisterB = register(create("b", true));
  register(create("c"));
  // The order is c, b, a, but b doesn't call `next`, so a isn't reached until b is removed.
  expect(await push()).toEqual(["c", "b"]);
  unregisterB();
  expect(await push()).toEqual(["c", "a"]);
  unregisterA();
  expect(await push()).toEqual(["c"]);
  // Registering a again makes it the newest handler. The old `unregisterA` has already been used
  // and must not remove this new registration, although the function is the same.
  register(a);
  unregisterA();
  expect(await push()).toEqual(["a", "c"]);
});

it("answers requests from the server, but never on a newer connection", async () => {
  const { root, network, signIn, connect } = await createTestRoot();
  await signIn("empty");
  // Keeps the responders, so that the same request can be answered again after the connection has
  // been replaced.
  const respond: (() => Promise<unknown>)[] = [];
  root.tovrinWalletJsonRpcServer.call("ping", (params, responder) => {
    respond.push(async () => responder?.respond(success(params)));
  });
  // The id is null but present, so this is a request that can be answered and not a notification.
  network.deliver('{"jsonrpc": "2.0", "method": "ping", "params": [1], "id": null}');
  expect(await respond[0]?.()).toEqual(success());
  network.cut();
  await connect();
  expect(await respond[0]?.()).toMatchObject({ left: { kind: NETWORK_ERROR } });
});

it("ignores an empty error next to a result", async () => {
  const { root, server, network, signIn } = await createTestRoot();
  await signIn("empty");
  // Holds the server's own answer, so that the call can only be completed by the frames below.
  server.hold("config.exchange");
  const call = root.tovrinWalletJsonRpcClient.call("config.exchange", {});
  // The test doesn't know the id of the call, so it answers every id from 0 to 99. The value
  // `false` differs from the server's usual `true`, which shows where the result came from.
  for (let id = 0; id < 100; id += 1) {
    network.deliver(JSON.stringify({ jsonrpc: "2.0", id, result: { is_active: false }, error: null }));
  }
  expect(await call).toEqual(success({ is_active: false }));
});

it("returns the reason why the server rejected a call", async () => {
  const { root, server, signIn } = await createTestRoot();
  await signIn("empty");
  server.failNext("wallets.list", CommonErrorCode.LimitExceeded, { limit: "1" });
  const refused = await root.tovrinWalletJsonRpcClient.call("wallets.list", {});
  const body = { code: CommonErrorCode.LimitExceeded, message: expect.any(String), data: { limit: "1" } };
  expect(refused).toEqual({ success: false, left: { kind: GENERAL_JSON_RPC_ERROR, body } });
});

interface Scenario {
  app: TestRoot;
  call(): Promise<unknown>;
  cancel(): void;
}

// The elements of each array are evaluated from left to right, so their order is the order of
// events. `cancel` before `call`, for example, means that the signal is already aborted when the
// call starts.
it.each<[string, string, string, (scenario: Scenario) => unknown[]]>([
  [
    "called without a connection",
    NETWORK_ERROR,
    "not sent",
    ({ app, call }) => [app.network.disconnect(), call()],
  ],
  [
    "cancelled without a connection",
    CANCELLATION_ERROR,
    "not sent",
    ({ app, call, cancel }) => [app.network.disconnect(), call(), cancel()],
  ],
  ["cancelled before the call", CANCELLATION_ERROR, "not sent", ({ call, cancel }) => [cancel(), call()]],
  ["cancelled after the call", CANCELLATION_ERROR, "sent", ({ call, cancel }) => [call(), cancel()]],
  ["connection lost", NETWORK_ERROR, "sent", ({ app, call }) => [call(), app.network.disconnect()]],
  ["no answer in time", TIMEOUT_ERROR, "sent", ({ app, call }) => [call(), app.tick(30_000)]],
])("reports whether a call was sent before it failed: %s", async (_, kind, sent, act) => {
  const app = await createTestRoot();
  await app.signIn("empty");
  // Without an answer, the calls that are sent stay open until they are cancelled, lose their
  // connection or time out.
  app.server.ignoreNext("wallets.list");
  const leaving = new AbortController();
  const outcomes = await Promise.all(
    act({
      app,
      call: () => app.root.tovrinWalletJsonRpcClient.call("wallets.list", {}, leaving),
      cancel: () => leaving.abort(),
    }),
  );
  // The outcomes also contain the results of the other steps, so the test searches for the one
  // that belongs to the call.
  expect(outcomes).toContainEqual({
    success: false,
    left: expect.objectContaining({ kind, unansweredCall: sent }),
  });
});

// Parameters are part of the message, but PINs are masked. Missing parameters leave an empty gap,
// hence the two spaces in the second case.
it.each([
  ["ads.get", {}, "JSONRPC method[ads.get]: {} timeout error"],
  ["sessions.list", undefined, "JSONRPC method[sessions.list]:  timeout error"],
  ["accounts.pin.set", { old_pin: "1234", pin: "4321" }, '{"old_pin":"***","pin":"***"}'],
])("leaves secrets out of the error message when the call %s times out", (method, params, text) => {
  expect(createJsonRpcTimeoutErrorMessage(method, params)).toContain(text);
});
