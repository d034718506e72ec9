export { type AccountInfo, type AccountState, AccountStoreService } from "./AccountStoreService";
export { getAccountFromState } from "./getAccountFromState";
export { useAccountState } from "./useAccountState";
