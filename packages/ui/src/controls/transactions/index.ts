export { TransactionFilterIcon } from "./TransactionFilterIcon";
export { TransactionIcon } from "./TransactionIcon";
export { transactionKindLabels } from "./transactionKindLabels";
