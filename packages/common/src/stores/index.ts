export * from "./CurrenciesRateHistoryStore";
export * from "./CurrenciesRateStore";
export * from "./CurrencyStore";
export * from "./LastTransactionStore";
export * from "./WalletStore";
export * from "./WalletsBalanceHistoryStore";
