/*
 * Gives the account only from a fulfilled state, otherwise undefined, even while pending.
 */
import { FULFILLED } from "common";
import type { AccountInfo, AccountState } from "./AccountStoreService";

export function getAccountFromState(state: AccountState): AccountInfo | undefined {
  return state?.status === FULFILLED ? state.result : undefined;
}
