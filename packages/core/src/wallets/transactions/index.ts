export * from "./aggregation";
export * from "./filters";
export * from "./WalletTransactionsRequestHelper";
