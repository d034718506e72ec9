/*
 * Sends events to the open connections of an account by way of `server.outbox`. The receivers are
 * looked up for each event, so an account without connections simply gets nothing. General events
 * are the same for all receivers, whereas account info is built separately for each connection
 * from the device of its session.
 */
import type { Account, ServerEvent, Wallet } from "api";
import type { Connection } from "../connection";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { toAccountRecord } from "./accounts";

export function getAccountConnections(server: Server, account: AccountState): Connection[] {
  // Compares the account objects themselves, so a copy of an account matches no connection.
  // Connections without a login are left out.
  return [...server.connections].filter(({ login }) => login?.account === account);
}

export function sendEvent(server: Server, account: AccountState, event: ServerEvent): void {
  for (const connection of getAccountConnections(server, account)) {
    server.outbox.post(connection, event);
  }
}

export function sendWalletEvent(
  server: Server,
  account: AccountState,
  type: "wallet_balance_update" | "wallet_create" | "wallet_visibility_change",
  wallet: Wallet,
): void {
  sendEvent(server, account, { type, data: wallet });
}

/**
 * Sends the current values of these account properties to the user's devices. Some values differ between devices, for
 * example whether biometrics are set up.
 */
export function sendAccountInfo(
  server: Server,
  account: AccountState,
  members: readonly (keyof Account)[],
  except?: Connection,
): void {
  for (const connection of getAccountConnections(server, account)) {
    if (connection !== except) {
      const record = toAccountRecord(account, connection.login?.session.deviceId);
      const data = Object.fromEntries(members.map((member) => [member, record[member]]));
      server.outbox.post(connection, { type: "account_info", data });
    }
  }
}
