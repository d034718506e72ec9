export { CurrencyHistoryRefresher } from "./CurrencyHistoryRefresher";
export { type CurrencyPickerRoot, CurrencyPickerState } from "./CurrencyPickerState";
export { type CurrencySelectionItem, CurrencySelectionListConverter } from "./CurrencySelectionListConverter";
export {
  type CurrencyWalletPair,
  getCurrencyWalletPairsForAllCurrencies,
  getCurrencyWalletPairsForUserWallets,
} from "./currencyWalletPairs";
