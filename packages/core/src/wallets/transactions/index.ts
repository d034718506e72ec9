export {
  getDirectionFromTransactionFilter,
  getTypeFromTransactionFilter,
  type TransferSide,
} from "./filters";
export {
  type AggregationDetailedItem,
  type AggregationItem,
  AggregationItemKind,
  AggregationItemStatus,
  fromWithdrawalStatus,
  getAggregationItemStatus,
  negateAmount,
  OPERATION_KIND_MAP,
  toAggregationDetailedItem,
  toAggregationItems,
} from "./toAggregationDetailedItem";
export {
  type TransactionsPage,
  type TransactionsRange,
  WalletTransactionsRequestHelperImpl,
} from "./WalletTransactionsRequestHelper";
