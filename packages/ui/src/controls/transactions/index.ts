export { TransactionFilterIcon } from "./TransactionFilterIcon";
export { TransactionIcon } from "./TransactionIcon";
