import { serveStatic } from "@hono/node-server/serve-static";
import type { RestApp } from "./RestApp";

/** Serves a built app from the sandbox's own address. The app reads its paths itself, so each gets its page. */
export function addAppPages(app: RestApp, folder: string): void {
  app.get("*", serveStatic({ root: folder }));
  app.get("*", async (c, next) =>
    c.req.header("accept")?.includes("text/html")
      ? serveStatic({ root: folder, path: "index.html" })(c, next)
      : next(),
  );
}
