import type { JsonRpcMethod } from "api";

/** Calls that the app can do without. If they fail, no error screen opens, and the connection stays open. */
export const BACKGROUND_CALLS: ReadonlySet<JsonRpcMethod | undefined> = new Set<JsonRpcMethod>([
  "accounts.register_fcm",
  "ads.get",
  "blockchain_network.list",
  "config.exchange",
  "events.create",
]);
