/*
 * Puts the REST handler and a WebSocket server behind one HTTP server. Plain requests go to
 * `rest.fetch` together with the client's address. Upgrade requests are checked by path, and each
 * accepted socket gets a `Connection` that receives its frames and learns when it closes. The
 * returned listener reports the URLs actually in use and shuts everything down.
 */
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { getRequestListener } from "@hono/node-server";
import { WebSocketServer } from "ws";
import type { RestApp } from "../rest";
import type { SandboxListener } from "../Sandbox";
import type { Server } from "../Server";
import { Connection } from "./Connection";

const SOCKET_PATH = "/api/v1/ws";
/**
 * The WebSocket library disconnects clients that send longer frames than this. Keep this value above the limit in
 * `Connection`, which answers with an error and leaves the socket open.
 */
const MAX_FRAME_SIZE = 32 * 1024 * 1024;

function stripIpv6Prefix(address = ""): string {
  return address.replace(/^::ffff:/, "");
}

/** Serves the REST paths and the sockets on one port. */
export async function listen(
  server: Server,
  rest: RestApp,
  { port = 0, host = "127.0.0.1" }: { port?: number; host?: string },
): Promise<SandboxListener> {
  const http = createServer(
    getRequestListener(
      (request, { incoming }) => rest.fetch(request, { ip: stripIpv6Prefix(incoming.socket.remoteAddress) }),
      { overrideGlobalObjects: false },
    ),
  );
  const sockets = new WebSocketServer({ noServer: true, maxPayload: MAX_FRAME_SIZE });

  http.on("upgrade", (request, stream, head) => {
    if (!request.url?.startsWith(SOCKET_PATH)) {
      // A stream error without a listener, such as a reset by the client, would be thrown and
      // could end the process.
      stream.on("error", () => {});
      stream.end("HTTP/1.1 404 Not Found\r\nConnection: close\r\n\r\n");
      return;
    }
    sockets.handleUpgrade(request, stream, head, (socket) => {
      const connection = new Connection(
        server,
        { send: (text) => socket.send(text), close: (code, reason) => socket.close(code, reason) },
        stripIpv6Prefix(request.socket.remoteAddress),
        `http://${request.headers.host}/`,
      );
      socket.on("message", (data) => connection.receive(String(data)));
      socket.on("close", () => connection.forget());
      socket.on("error", (error) => server.log(`Socket: ${error.message}`));
    });
  });

  await new Promise<void>((resolve, reject) => {
    // Until the port is bound, an error such as a port in use rejects the promise. Later errors
    // are logged by the handler below.
    http.once("error", reject);
    http.listen(port, host, resolve);
  });
  http.on("error", (error) => server.log(`Listener: ${error.message}`));
  // With port 0 the system picks a free port, so the URLs must come from the bound address.
  const address = http.address() as AddressInfo;
  const name = address.family === "IPv6" ? `[${address.address}]` : address.address;
  const url = `http://${name}:${address.port}/`;
  return {
    url,
    wsUrl: `${url.replace("http", "ws")}api/v1/ws`,
    async close() {
      // `closeAllConnections` doesn't cover upgraded sockets, and an open one would keep `close`
      // from finishing.
      for (const socket of sockets.clients) {
        socket.terminate();
      }
      const closed = new Promise((resolve) => http.close(resolve));
      http.closeAllConnections();
      await closed;
    },
  };
}
