/*
 * Exercises the sandbox's end of a socket with raw frames, a real WebSocket and signed-in clients.
 * The cases cover how bad requests are answered, how long a frame may be, and in which order
 * answers and events go out. The tests use in-process sockets except where the size of network
 * messages matters.
 */
import { CommonErrorCode } from "api";
import { expect, it } from "vitest";
import { WebSocket } from "ws";
import { createSandbox } from "../createSandbox";
import { connect, signIn, waitForMessages } from "../testing";

const MIB = 1024 * 1024;

// The last column is the id in the answer, which is null if the frame has no usable one.
// "constructor" is a name that plain objects inherit, so a careless lookup would find it. The
// nested case has 100,000 levels and must not overflow the stack before the method is looked up.
it.each([
  ["broken JSON", "{", CommonErrorCode.ParseError, null],
  ["a batch", '[{"jsonrpc":"2.0","method":"ads.get","id":1}]', CommonErrorCode.InvalidRequest, null],
  ["a request without a method", '{"jsonrpc":"2.0","id":7}', CommonErrorCode.InvalidRequest, 7],
  ["an unknown method", '{"jsonrpc":"2.0","method":"constructor","id":7}', CommonErrorCode.MethodNotFound, 7],
  [
    "a parameter of the wrong type",
    '{"jsonrpc":"2.0","method":"accounts.auth","params":{"token":5},"id":7}',
    CommonErrorCode.InvalidParams,
    7,
  ],
  [
    "a list of parameters",
    '{"jsonrpc":"2.0","method":"accounts.auth","params":[],"id":7}',
    CommonErrorCode.InvalidParams,
    7,
  ],
  [
    "deeply nested parameters",
    `{"jsonrpc":"2.0","method":"ads.set","params":${"[".repeat(1e5)}${"]".repeat(1e5)},"id":7}`,
    CommonErrorCode.MethodNotFound,
    7,
  ],
  [
    "a call before sign-in",
    '{"jsonrpc":"2.0","method":"wallets.list","id":7}',
    CommonErrorCode.Unauthorized,
    7,
  ],
])("answers %s with an error and keeps working", async (_, frame, code, id) => {
  const sandbox = createSandbox();
  const socket = sandbox.connect();
  const frames: Record<string, unknown>[] = [];
  socket.onmessage = ({ data }) => frames.push(JSON.parse(data));
  // The socket opens asynchronously, and `send` throws until then.
  await waitForMessages();
  socket.send(frame);
  socket.send('{"jsonrpc":"2.0","method":"config.exchange","id":8}');
  await waitForMessages();

  // The answer to the second, valid request proves that the error left the connection usable.
  expect(frames).toEqual([
    { jsonrpc: "2.0", method: "init", params: { server_public_key: expect.any(String) } },
    { jsonrpc: "2.0", id, error: expect.objectContaining({ code }) },
    { jsonrpc: "2.0", id: 8, result: { is_active: true } },
  ]);
});

it("accepts messages of up to 16 MiB, and rejects longer ones", async () => {
  const sandbox = createSandbox();
  const { wsUrl } = await sandbox.listen();
  const socket = new WebSocket(wsUrl);
  const answers: { id?: number; error?: { code: number } }[] = [];
  socket.on("message", (data) => answers.push(JSON.parse(String(data))));
  await new Promise((resolve) => socket.once("open", resolve));
  // Pads the empty filler so that the whole frame has exactly `length` characters. The two quotes
  // are already part of `bare`, so `length - bare.length` characters are missing.
  const frame = (id: number, length: number) => {
    const bare = JSON.stringify({ jsonrpc: "2.0", method: "ads.get", params: { filler: "" }, id });
    return bare.replace('""', `"${"x".repeat(length - bare.length)}"`);
  };
  socket.send(frame(1, 16 * MIB));
  socket.send(frame(2, 16 * MIB + 1));
  await expect
    .poll(() => answers.find(({ id }) => id === 2)?.error?.code, { timeout: 10_000 })
    .toBe(CommonErrorCode.InvalidRequest);
  // The frame of exactly 16 MiB must succeed, which makes the limit inclusive.
  expect(answers.find(({ id }) => id === 1)?.error).toBeUndefined();

  // Cuts the connection right after a far longer message is handed over. The sandbox must survive
  // this and still serve a new client.
  socket.send(frame(3, 40 * MIB));
  socket.terminate();
  expect(await (await connect(sandbox)).call("config.exchange", {})).toEqual({ is_active: true });
  await sandbox.close();
});

it("answers a call before it sends the resulting events to all devices of the user", async () => {
  const sandbox = createSandbox();
  const phone = await signIn(sandbox, "user-1", "phone");
  const tablet = await signIn(sandbox, "user-1", "tablet");
  const stranger = await signIn(sandbox, "user-2");
  await phone.call("wallets.create", { currency: "TON", name: "" });
  await waitForMessages();

  // The log holds answers and events in order of arrival, so this proves that the caller gets its
  // answer first.
  expect(phone.log.slice(-2)).toEqual(["wallets.create", "wallet_create"]);
  expect(await tablet.takeEvents()).toEqual(["wallet_create"]);
  expect(await stranger.takeEvents()).toEqual([]);
});
