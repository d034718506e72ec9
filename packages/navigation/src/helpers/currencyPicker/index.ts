export { CurrencyPicker } from "./CurrencyPicker";
export { NoFundsChoice } from "./NoFundsChoice";
export { useCurrencyPicker, useRateHistoryStateOnWideScreen } from "./useCurrencyPicker";
export { CurrencyListContainer, CurrencyListItem } from "./walletActions";
