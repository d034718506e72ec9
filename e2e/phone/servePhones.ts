import { fork } from "node:child_process";
import type { AddressInfo } from "node:net";
import { join } from "node:path";
import { WebSocketServer } from "ws";

/** Starts the app for each screen that connects, and ends it with the screen. Gives the port, and what ends them all. */
export async function servePhones(folder: string): Promise<{ port: number; close(): void }> {
  const server = new WebSocketServer({ host: "127.0.0.1", port: 0 });
  server.on("connection", (screen) => {
    const app = fork(join(import.meta.dirname, "startApp.ts"), [folder], { execArgv: ["--import", "tsx"] });
    app.on("message", (output) => screen.send(JSON.stringify(output)));
    screen.on("message", (input) => app.connected && app.send(JSON.parse(String(input))));
    screen.on("close", () => app.disconnect());
  });
  await new Promise((resolve) => server.once("listening", resolve));
  const close = () => {
    for (const screen of server.clients) {
      screen.terminate();
    }
    server.close();
  };
  return { port: (server.address() as AddressInfo).port, close };
}
