/*
 * Serves the account's notification feed and the settings that belong to it, and accepts events
 * and ratings from the app. The feed is read page by page through the same helper as the session
 * history, while the settings are stored and returned as one object.
 */
import * as v from "valibot";
import { getPage } from "../domain/history";
import type { Methods } from "./Method";
import { noParams, pageSize, text, time } from "./schemas";

const group = v.object({
  exclude: v.boolean(),
  exclude_messages: v.array(text),
  log_level: v.number(),
});

export const notificationMethods: Methods<
  "logs.find" | "logs.get_settings" | "logs.update_settings" | "events.create" | "rating.create"
> = {
  "logs.find": {
    params: v.object({
      limit: pageSize,
      to_datetime: v.optional(time),
      order_by: v.tuple([v.literal("-timestamp")]),
    }),
    handle: ({ account }, { limit, to_datetime }) =>
      getPage(account.feed, ({ timestamp }) => timestamp, { last_ts: to_datetime }, limit),
  },

  "logs.get_settings": {
    params: noParams,
    handle: ({ account }) => ({ settings: account.logSettings }),
  },

  "logs.update_settings": {
    params: v.object({
      settings: v.object({
        exclude: v.boolean(),
        groups: v.partial(v.object({ auth: group, transactions: group, settings: group })),
        use_telegram: v.boolean(),
      }),
    }),
    handle({ account }, { settings }) {
      // Replaces the settings as a whole: a group that the client leaves out is gone afterwards,
      // not kept from before.
      account.logSettings = settings;
      return {};
    },
  },

  // These two methods do nothing, but they appear in the list of received calls, where tests and developers can find
  // them.
  "events.create": {
    params: v.object({ type: text, meta: v.record(text, v.unknown()) }),
    handle: () => ({}),
  },
  "rating.create": {
    params: v.object({ rating: v.number(), message: text, email: text }),
    handle: () => ({}),
  },
};
