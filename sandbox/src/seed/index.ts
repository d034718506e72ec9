import { blankAccount } from "../domain/accounts";
import type { Server } from "../Server";
import type { AccountState } from "../state";

export { seedServerConfig } from "./serverConfig";

const SEEDS: Record<string, (server: Server) => AccountState> = {
  empty: () => {
    const account = blankAccount({ id: "empty", user_id: "empty", name: "Empty" }, "empty", "EMPTY");
    account.pin.value = "1234";
    return account;
  },
};

export function isSeedName(name: string): boolean {
  return Object.hasOwn(SEEDS, name);
}

export function seedAccount(server: Server, name: string): AccountState | undefined {
  return isSeedName(name) ? SEEDS[name]?.(server) : undefined;
}
