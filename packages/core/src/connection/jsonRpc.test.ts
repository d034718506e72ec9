import { CommonErrorCode } from "api";
import { CANCELLATION_ERROR, GENERAL_JSON_RPC_ERROR, NETWORK_ERROR, success } from "common";
import { expect, it, vi } from "vitest";
import { createTestRoot } from "../testing";
import { createJsonRpcTimeoutErrorMessage, isRequest, isResponse, type JsonRpcHandler } from ".";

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
])("tells requests from answers and from rubbish: %j", (message, request, response) => {
  expect([isRequest(message), isResponse(message)]).toEqual([request, response]);
});

it.each(['{"token": "sesame"', '"sesame"', '{"sesame": 1}', '[{"jsonrpc": "2.0", "method": "event"}]', ""])(
  "drops the frame %j, logs nothing of its contents and goes on",
  async (frame) => {
    const { root, network, signIn } = await createTestRoot();
    await signIn("empty");
    const handler = vi.fn();
    root.tovrinWalletJsonRpcServer.notification("event", handler);
    root.debug.toggleLog();
    network.deliver(frame);
    expect(handler).not.toHaveBeenCalled();
    expect(root.log.records.map(({ content }) => content.body)).toEqual([
      expect.stringMatching(new RegExp(`dropped ${frame.length} characters`)),
    ]);
    expect(root.log.records[0]?.content.body).not.toMatch(/sesame|method/);
    expect(await root.tovrinWalletJsonRpcClient.call("config.exchange", {})).toEqual(
      success({ is_active: true }),
    );
  },
);

it("asks the latest handler first, and all that are left when others have gone", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("empty");
  const calls: string[] = [];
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
    return calls.splice(0);
  };
  const a = create("a");
  const unregisterA = register(a);
  const unregisterB = register(create("b", true));
  register(create("c"));
  expect(await push()).toEqual(["c", "b"]);
  unregisterB();
  expect(await push()).toEqual(["c", "a"]);
  unregisterA();
  expect(await push()).toEqual(["c"]);
  register(a);
  unregisterA();
  expect(await push()).toEqual(["a", "c"]);
});

it("answers a request of the server, on the connection that it came on only", async () => {
  const { root, network, signIn, connect } = await createTestRoot();
  await signIn("empty");
  const respond: (() => Promise<unknown>)[] = [];
  root.tovrinWalletJsonRpcServer.call("ping", (params, responder) => {
    respond.push(async () => responder?.respond(success(params)));
  });
  network.deliver('{"jsonrpc": "2.0", "method": "ping", "params": [1], "id": null}');
  expect(await respond[0]?.()).toEqual(success());
  network.cut();
  await connect();
  expect(await respond[0]?.()).toMatchObject({ left: { kind: NETWORK_ERROR } });
});

it("hands on how a call failed", async () => {
  const { root, server, signIn, tick } = await createTestRoot();
  const call = (signal?: AbortSignal) => root.tovrinWalletJsonRpcClient.call("wallets.list", {}, { signal });
  expect(await call()).toMatchObject({ left: { kind: NETWORK_ERROR } });

  await signIn("empty");
  server.failNext("wallets.list", CommonErrorCode.LimitExceeded, { limit: "1" });
  expect(await call()).toMatchObject({
    left: {
      kind: GENERAL_JSON_RPC_ERROR,
      body: { code: CommonErrorCode.LimitExceeded, data: { limit: "1" } },
    },
  });

  expect(await call(AbortSignal.abort())).toEqual({ success: false, left: { kind: CANCELLATION_ERROR } });
  const callsBefore = server.calls().length;
  const leaving = new AbortController();
  const release = server.hold("wallets.list");
  const result = call(leaving.signal);
  await tick(0);
  leaving.abort();
  release();
  expect(await result).toMatchObject({ left: { kind: CANCELLATION_ERROR } });
  expect(server.calls()).toHaveLength(callsBefore + 1);
});

it.each([
  ["ads.get", {}, "JSONRPC method[ads.get]: {} timeout error"],
  ["sessions.list", undefined, "JSONRPC method[sessions.list]:  timeout error"],
  ["accounts.pin.set", { old_pin: "1234", pin: "4321" }, '{"old_pin":"***","pin":"***"}'],
  ["accounts.update", { name: "Ann" }, '{"name":"***"}'],
  ["accounts.data.create", { birth: { year: 1980 } }, '{"birth":"***"}'],
  ["rating.create", { rating: 1, message: "Bad" }, '{"rating":"***","message":"***"}'],
])("reports the time-out of %s without secrets", (method, params, text) => {
  expect(createJsonRpcTimeoutErrorMessage(method, params)).toContain(text);
});
