/*
 * Maps the names of predefined accounts to functions that build them, so an account is created
 * when it is asked for and not on import.
 */
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { AccountBuilder } from "./AccountBuilder";
import { createDemoAccount } from "./demoAccount";
import { createLongHistoryAccount } from "./longHistoryAccount";

export { createInitialServerConfig } from "./serverConfig";

/** The predefined accounts, by the name that users sign in with. */
const ACCOUNTS = new Map<string, (server: Server) => AccountState>([
  ["demo", (server) => createDemoAccount(server, "demo")],
  ["demo2fa", (server) => createDemoAccount(server, "demo2fa", "JBSWY3DPEHPK3PXP")],
  ["empty", (server) => new AccountBuilder(server, "empty", "Empty").finish()],
  ["life", createLongHistoryAccount],
]);

export function isPredefinedAccountName(name: string): boolean {
  return ACCOUNTS.has(name);
}

/**
 * Builds a new account on each call, so changes to an earlier one are lost unless the caller keeps
 * it. Returns undefined for an unknown name.
 */
export function createPredefinedAccount(server: Server, name: string): AccountState | undefined {
  return ACCOUNTS.get(name)?.(server);
}
