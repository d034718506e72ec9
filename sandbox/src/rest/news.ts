/*
 * Serves the configured news, oldest first unless `order_by` is `-published_at`. The list is empty
 * if the request names placings without `tvw`.
 */
import type { Server } from "../Server";
import type { RestApp } from "./RestApp";

const PLACING = "tvw";

export function addNewsEndpoint(app: RestApp, server: Server): void {
  app.get("/api/v1/news", (c) => {
    const isAsked = c.req.queries("placings")?.includes(PLACING) ?? true;
    // `toSorted` makes a copy, so reversing it leaves the configuration as it was.
    const items = server.config.news.toSorted((a, b) => a.published_at.localeCompare(b.published_at));
    if (c.req.query("order_by") === "-published_at") {
      items.reverse();
    }
    return c.json({ items: isAsked ? items : [] });
  });
}
