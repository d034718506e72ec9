export { CurrencyPicker } from "./CurrencyPicker";
export { useCurrencyPicker, useRateHistoryStateOnWideScreen } from "./useCurrencyPicker";
export { CurrencyListContainer, CurrencyListItem } from "./walletActions";
