/*
 * Times JSON-RPC calls through the app's connection layers and over a bare WebSocket, both against
 * one local server that echoes the parameters. Both clients send the same method and parameters,
 * so the ratio of their times shows what the app's layers cost. Each round measures consecutive
 * and simultaneous calls separately, and the median of each kind is reported.
 */
import type { AddressInfo } from "node:net";
import {
  ConnectionStatus,
  ErrorRepositoryImpl,
  increment,
  JsonImpl,
  success,
  TimeImpl,
  WebSocketConnectionTunnelImpl,
  waitForEvent,
} from "common";
import { JsonRpcClientService, StringToJsonTunnelAdapter } from "core/connection";
import { WebSocket, WebSocketServer } from "ws";
import type { Result } from "../main";
import { median } from "../median";

const PARAMS = {
  wallets_ids: ["W1", "W2", "W3"],
  limit: 20,
  last_ts: "2025-01-15T12:00:00.000Z",
} as const;
const ROUNDS = 60;
/**
 * The first rounds are left out of the medians, so 50 of the 60 ratios count.
 */
const WARM_UP = 10;

type Call = () => Promise<unknown>;

/** Starts a server that answers each request with the request's own parameters. */
async function startServer(): Promise<{ url: string; stop(): void }> {
  // Port 0 lets the system pick a free port, which can only be read once the server is listening.
  const server = new WebSocketServer({ port: 0, host: "127.0.0.1" });
  server.on("connection", (socket) => {
    socket.on("message", (frame) => {
      const { id, params } = JSON.parse(String(frame));
      socket.send(JSON.stringify({ jsonrpc: "2.0", result: params, id }));
    });
  });
  await new Promise((resolve) => server.once("listening", resolve));
  const { port } = server.address() as AddressInfo;
  return { url: `ws://127.0.0.1:${port}`, stop: () => server.close() };
}

/** Connects to the server with the least possible code, as a baseline. */
async function connectBare(url: string): Promise<{ call: Call; close(): void }> {
  const socket = new WebSocket(url);
  // Holds the resolver of each pending call by request id, so responses find their call in
  // whatever order they arrive.
  const waiting = new Map<number, (result: unknown) => void>();
  const createId = increment();
  socket.on("message", (frame) => {
    const { id, result } = JSON.parse(String(frame));
    waiting.get(id)?.(result);
    waiting.delete(id);
  });
  await new Promise((resolve) => socket.once("open", resolve));
  const call = () =>
    new Promise((resolve) => {
      const id = createId();
      waiting.set(id, resolve);
      socket.send(JSON.stringify({ jsonrpc: "2.0", method: "wallets.transactions", params: PARAMS, id }));
    });
  return { call, close: () => socket.close() };
}

async function connectApp(url: string): Promise<{ call: Call; close(): void }> {
  const errorRepository = new ErrorRepositoryImpl();
  const root = { errorRepository, json: new JsonImpl({ errorRepository }), log: { write() {} } };
  const connection = new WebSocketConnectionTunnelImpl(root, {
    // Uses the same socket library as the baseline, so that only the layers above it differ. Its
    // type isn't the browser's, hence the cast.
    create: async () => success(new WebSocket(url) as unknown as globalThis.WebSocket),
  });
  const tunnel = new StringToJsonTunnelAdapter(root, connection);
  const client = new JsonRpcClientService(
    { ...root, connection, time: new TimeImpl() },
    tunnel,
    increment(),
    30_000,
  );
  tunnel.subscribe();
  client.subscribe();
  // Starts waiting before the connection is opened, so that the change of status can't be missed.
  const opened = waitForEvent(connection.status, ConnectionStatus.Open);
  await connection.reconnect();
  await opened.result;
  return {
    // Spreading the ids turns the readonly tuple from `as const` into a mutable array.
    call: () => client.call("wallets.transactions", { ...PARAMS, wallets_ids: [...PARAMS.wallets_ids] }),
    close: () => void connection.disconnect(),
  };
}

async function measure(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

async function oneByOne(call: Call): Promise<void> {
  for (let index = 0; index < 200; index += 1) {
    await call();
  }
}

/**
 * Starts all calls in one synchronous loop, so no response is handled before the last call has
 * been started.
 */
const allAtOnce = (call: Call) => Promise.all(Array.from({ length: 1000 }, call));

/** Compares calls through the app's client with sending the same text over a bare socket. */
export async function run(): Promise<Result[]> {
  const server = await startServer();
  const bare = await connectBare(server.url);
  const app = await connectApp(server.url);
  const ratios = { oneByOne: [] as number[], allAtOnce: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    // Measures the app and the bare socket right after each other, so that a slow spell of the
    // machine tends to affect both. For example, 30 ms against 20 ms gives 1.5, which is within
    // the limit of 2.
    ratios.oneByOne.push(
      (await measure(() => oneByOne(app.call))) / (await measure(() => oneByOne(bare.call))),
    );
    ratios.allAtOnce.push(
      (await measure(() => allAtOnce(app.call))) / (await measure(() => allAtOnce(bare.call))),
    );
  }
  // Each client closes its own socket, since an open one would keep the process running.
  bare.close();
  app.close();
  server.stop();
  return [
    {
      name: "connection: consecutive calls through the app's client, compared to a bare socket",
      ratio: median(ratios.oneByOne.slice(WARM_UP)),
      limit: 2,
    },
    {
      name: "connection: 1,000 simultaneous calls, compared to a bare socket",
      ratio: median(ratios.allAtOnce.slice(WARM_UP)),
      limit: 2,
    },
  ];
}
