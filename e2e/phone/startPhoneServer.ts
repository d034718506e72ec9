import { type ChildProcess, fork } from "node:child_process";
import type { AddressInfo } from "node:net";
import { join } from "node:path";
import { WebSocketServer } from "ws";
import type { Start } from "./messages";

/**
 * Starts a server that runs an app for each connected browser page, and stops the app when the page closes. Returns the
 * server's port, and a function that stops the server and all apps.
 */
export async function startPhoneServer(folder: string): Promise<{ port: number; close(): void }> {
  const server = new WebSocketServer({ host: "127.0.0.1", port: 0 });
  /**
   * Apps that a push message has started in the background, by the origin of their browser page. Such an app keeps
   * running when its page closes, so that the user can open it on a new page.
   */
  const hidden = new Map<string, ChildProcess>();
  const start = () =>
    fork(join(import.meta.dirname, "startApp.ts"), [folder], { execArgv: ["--import", "tsx"] });
  server.on("connection", (screen) =>
    screen.once("message", (input) => {
      const { origin, isHidden } = JSON.parse(String(input)) as Start;
      const app = hidden.get(origin) ?? start();
      hidden.delete(origin);
      if (isHidden) {
        hidden.set(origin, app);
      }
      const send = (text: unknown) => app.connected && app.send(JSON.parse(String(text)));
      send(input);
      screen.on("message", send);
      app.removeAllListeners("message");
      app.on("message", (output) => screen.send(JSON.stringify(output)));
      screen.on("close", () => {
        if (hidden.get(origin) !== app && app.connected) {
          app.disconnect();
        }
      });
    }),
  );
  await new Promise((resolve) => server.once("listening", resolve));
  const close = () => {
    for (const screen of server.clients) {
      screen.terminate();
    }
    for (const app of hidden.values()) {
      app.disconnect();
    }
    server.close();
  };
  return { port: (server.address() as AddressInfo).port, close };
}
