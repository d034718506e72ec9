/*
 * Lists an account's sessions, ends them and pages through their history. Both listings build
 * their records with one function, which adds facts that depend on the caller and on the open
 * connections.
 */
import type { SessionRecord } from "api";
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { getAccountConnections } from "../domain/events";
import { getPage } from "../domain/history";
import { endSession } from "../domain/sessions";
import type { SessionState } from "../state";
import type { Call, Methods } from "./Method";
import { noParams, pageSize, text, time } from "./schemas";

/**
 * Compares session objects by identity, so the states in the account and in the connections'
 * logins must be the same objects, not copies.
 */
function sessionRecord({ server, account, session: current }: Call, session: SessionState): SessionRecord {
  const { id, device_info, ip, city, created_at, status } = session;
  return {
    id,
    device_info,
    ip,
    city,
    created_at,
    status,
    is_current_session: session === current,
    has_active_connection: getAccountConnections(server, account).some(
      ({ login }) => login?.session === session,
    ),
  };
}

export const sessionMethods: Methods<"sessions.list" | "sessions.delete" | "sessions.history.pagination"> = {
  "sessions.list": {
    params: noParams,
    // Reverses the stored order. The filter has already made a new array, so the account's own
    // list keeps its order.
    handle: (call) =>
      call.account.sessions
        .filter(({ status }) => status === "active")
        .map((session) => sessionRecord(call, session))
        .reverse(),
  },

  "sessions.delete": {
    params: v.object({ session_id: v.optional(text) }),
    // Without an id the caller's own session ends. A session that is already blocked counts as
    // unknown, so ending it twice fails.
    handle({ server, connection, account, session }, { session_id = session.id }) {
      const ended = account.sessions.find(({ id, status }) => id === session_id && status !== "blocked");
      if (!ended) {
        throw new ApiError("InvalidParams", `Unknown session ${session_id}`);
      }
      endSession(server, account, ended, connection);
      return {};
    },
  },

  "sessions.history.pagination": {
    params: v.object({ limit: pageSize, last_ts: v.optional(time) }),
    handle(call, { limit, last_ts }) {
      // Unlike the list above, the history includes sessions of every status.
      const { items, total } = getPage(
        call.account.sessions,
        ({ created_at }) => created_at,
        { last_ts: last_ts?.toString() },
        limit,
      );
      return { items: items.map((session) => sessionRecord(call, session)), total };
    },
  },
};
