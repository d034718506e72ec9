/*
 * Starts and ends the sessions of an account. A new session is stored in the account's list, and
 * ending it only changes its status, so the entry stays there. Open connections point to the same
 * session object, which is how the ones to close are found.
 */
import type { SessionContext } from "api";
import type { Connection } from "../connection";
import type { Server } from "../Server";
import type { AccountState, SessionState } from "../state";
import { createUniqueTimestamp } from "./accounts";
import { getAccountConnections } from "./events";

export interface Visitor {
  ip: string;
  deviceId: string;
  context: SessionContext;
}

export function addSession(
  server: Server,
  account: AccountState,
  { ip, deviceId, context }: Visitor,
  status: SessionState["status"],
): SessionState {
  const session: SessionState = {
    id: server.random.id(),
    device_info: context,
    ip,
    city: "",
    created_at: createUniqueTimestamp(server, account),
    status,
    deviceId,
  };
  account.sessions.push(session);
  return session;
}

/**
 * Invalidates the session's tokens and stops its push messages. Closes all its sockets except the one that made this
 * call.
 */
export function endSession(
  server: Server,
  account: AccountState,
  session: SessionState,
  caller?: Connection,
): void {
  session.status = "ended";
  session.pushToken = undefined;
  for (const connection of getAccountConnections(server, account)) {
    // A caller that ends a different session keeps its login. If it ends its own, it is signed out
    // but its socket stays open.
    if (connection === caller && connection.login?.session === session) {
      connection.login = undefined;
    } else if (connection.login?.session === session) {
      connection.close(4001, "The session has ended");
    }
  }
}
