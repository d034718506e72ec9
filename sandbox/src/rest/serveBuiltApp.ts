import { serveStatic } from "@hono/node-server/serve-static";
import type { RestApp } from "./RestApp";

/**
 * Serves a built app from the sandbox's own address. All pages get the same HTML file, because the app reads the path
 * itself.
 */
export function serveBuiltApp(app: RestApp, folder: string): void {
  app.get("*", serveStatic({ root: folder }));
  app.get("*", async (c, next) =>
    c.req.header("accept")?.includes("text/html")
      ? serveStatic({ root: folder, path: "index.html" })(c, next)
      : next(),
  );
}
