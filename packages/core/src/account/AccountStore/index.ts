export * from "./AccountStoreService";
export * from "./getAccountFromState";
export * from "./useAccountState";
