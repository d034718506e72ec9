import type { Server } from "../Server";
import type { AccountState } from "../state";
import { AccountBuilder } from "./AccountBuilder";
import { createLife } from "./accountHistory";
import { createDemo } from "./demo";

export { seedServerConfig } from "./serverConfig";

/** Prepared accounts by the name that signs in to them. */
const ACCOUNTS = new Map<string, (server: Server) => AccountState>([
  ["demo", (server) => createDemo(server, "demo")],
  ["demo2fa", (server) => createDemo(server, "demo2fa", "JBSWY3DPEHPK3PXP")],
  ["empty", (server) => new AccountBuilder(server, "empty", "Empty").finish()],
  ["life", createLife],
]);

export function isSeedName(name: string): boolean {
  return ACCOUNTS.has(name);
}

export function seedAccount(server: Server, name: string): AccountState | undefined {
  return ACCOUNTS.get(name)?.(server);
}
