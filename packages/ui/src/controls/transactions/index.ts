export * from "./TransactionFilterIcon";
export * from "./TransactionIcon";
