export { AccountDocumentTypeManagerImpl } from "./AccountDocumentTypeManager";
export { ContentServiceRestClientImpl } from "./ContentServiceRestClient";
export { CurrenciesRateHistoryStoreImpl } from "./CurrenciesRateHistoryStore";
export { CurrenciesRateStoreService } from "./CurrenciesRateStore";
export { CurrencyStoreImpl } from "./CurrencyStore";
export { LastTransactionStoreService } from "./LastTransactionStore";
export { type StatementSelection, TransactionReportHelperImpl } from "./TransactionReportHelper";
export {
  WALLET_BALANCE_UPDATE,
  WALLET_CREATE,
  WALLET_VISIBILITY_CHANGE,
  type WalletEvents,
  WalletStoreService,
} from "./WalletStore";
export { type BalanceHistory, WalletsBalanceHistoryStoreImpl } from "./WalletsBalanceHistoryStore";
