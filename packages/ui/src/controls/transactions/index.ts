export { historyFilterKindStrings } from "./historyFilterKindStrings";
export { TransactionFilterIcon } from "./TransactionFilterIcon";
export { TransactionIcon } from "./TransactionIcon";
