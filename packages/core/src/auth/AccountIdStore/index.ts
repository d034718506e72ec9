export * from "./AccountIdStoreService";
