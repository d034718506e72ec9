/*
 * Runs `HttpFactory` and `RestClient` against a real HTTP server on the local machine. A test sets
 * `answer` to decide how the server responds, calls the client and checks the returned success or
 * error value, while `io` collects the events of the HTTP layer. The server and the client are
 * created anew before each test, so correlation ids start again at 1.
 */
import { createServer, type RequestListener, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ErrorRepositoryImpl, JsonImpl } from "../basics";
import { HttpFactory, RestClient } from ".";

let answer: RequestListener;
let server: Server;
let url: string;
let client: RestClient;
let io: unknown[];

beforeEach(async () => {
  // The arrow function looks up `answer` for each request. Passing `answer` itself would fix the
  // handler before the test has set it.
  server = createServer((request, response) => answer(request, response));
  await new Promise<void>((resolve) => {
    // Port 0 makes the system choose a free port, so the URL can only be built after `listen` has
    // called back.
    server.listen(0, "127.0.0.1", resolve);
  });
  url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  const errorRepository = new ErrorRepositoryImpl();
  const http = new HttpFactory({ errorRepository }).create();
  io = [];
  http.io.domain.listen(({ theme, args: [event] }) => io.push([theme.description, event.correlationId]));
  client = new RestClient({
    configuration: { values: { tovrinWalletRestApiUrl: url } },
    errorRepository,
    http,
    json: new JsonImpl({ errorRepository }),
  });
});
afterEach(async () => {
  vi.useRealTimers();
  // `close` only calls back after the connections have ended, and the timeout test leaves a
  // request unanswered.
  server.closeAllConnections();
  await new Promise((resolve) => server.close(resolve));
});

it("sends GET requests with a query, and POST requests with a JSON body", async () => {
  answer = async (request, response) => {
    const body = await request.setEncoding("utf8").toArray();
    const { connection, "content-type": type } = request.headers;
    // In an array, `JSON.stringify` writes `undefined` as `null`, so a GET request without a
    // content type yields `null`.
    response.end(JSON.stringify([request.method, request.url, connection, type, body.join("")]));
  };
  expect(await client.get("api/news", { lang: "en", placings: ["a", "b"] })).toEqual({
    success: true,
    right: ["GET", "/api/news?lang=en&placings=a&placings=b", "close", null, ""],
  });
  expect(await client.post("api/auth", { pin: "1234" })).toEqual({
    success: true,
    right: ["POST", "/api/auth", "close", "application/json", '{"pin":"1234"}'],
  });
  expect(io).toEqual([
    ["REQUEST", 1],
    ["RESPONSE", 1],
    ["RESPONSE_BODY", 1],
    ["REQUEST", 2],
    ["RESPONSE", 2],
    ["RESPONSE_BODY", 2],
  ]);
});

// A body that isn't JSON doesn't hide the status 502, but cut-off JSON with the status 200 counts
// as a network error.
it.each([
  [
    400,
    '{"code":"pin_invalid"}',
    { kind: "GENERAL_REST_CLIENT_ERROR", statusCode: 400, body: { code: "pin_invalid" } },
  ],
  [502, "<html>", { kind: "GENERAL_REST_CLIENT_ERROR", statusCode: 502, body: undefined }],
  [200, '{"access_tok', { kind: "NETWORK_ERROR" }],
])("returns an error if the answer has the status %i and the body %s", async (status, body, left) => {
  answer = (_request, response) => response.writeHead(status).end(body);
  expect(await client.get("")).toMatchObject({ success: false, left });
});

it("returns an error with the reason if a request times out or loses the connection", async () => {
  // The request still uses a real socket, so only the timeout functions are faked and Node's own
  // I/O keeps running.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  // Resolves when the request has reached the server, so the clock only jumps while the client is
  // waiting for an answer.
  const asked = new Promise<void>((resolve) => {
    answer = () => resolve();
  });
  const late = client.get("late");
  await asked;
  vi.advanceTimersByTime(30_000);
  expect(await late).toMatchObject({
    left: { kind: "NETWORK_ERROR", description: "No answer within 30 seconds" },
  });
  answer = (request) => request.socket.destroy();
  expect(await client.get("cut")).toMatchObject({
    left: { kind: "NETWORK_ERROR", description: "fetch failed", raw: expect.any(Error) },
  });
});

it.each(["no address", "wss://host:port/", "ftp://host/"])(
  "returns an error for the invalid socket URL %s",
  (address) => {
    const http = new HttpFactory({ errorRepository: new ErrorRepositoryImpl() }).create();
    // On a phone, the `WebSocket` constructor accepts any text as a URL.
    vi.stubGlobal("WebSocket", class {});
    // The stub accepts any text, so the error has to come from `createWebSocket` and not from the
    // constructor.
    expect(http.createWebSocket(address)).toMatchObject({
      success: false,
      left: { kind: "NETWORK_ERROR" },
    });
    vi.unstubAllGlobals();
  },
);
