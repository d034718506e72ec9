export { EmptyHistoryList } from "./EmptyHistoryList";
export { HistoryPageLayout } from "./HistoryPageLayout";
export { TransactionAmount } from "./TransactionAmount";
export { mapStatusToColor, useGetTransactionStatusText } from "./transactionStatus";
export { useFormatTransactionTime } from "./useFormatTransactionTime";
export { type HistoryListItemData, useProceedTransaction } from "./useProceedTransaction";
