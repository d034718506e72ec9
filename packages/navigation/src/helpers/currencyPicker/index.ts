export { CurrencyCode } from "./CurrencyCode";
export { CurrencyPicker } from "./CurrencyPicker";
export { CurrencySelectButton } from "./CurrencySelectButton";
export { FirstStepCard } from "./FirstStepCard";
export { MaximumAmount } from "./MaximumAmount";
export { NoFundsChoice } from "./NoFundsChoice";
export { SelectionForAddScreen } from "./SelectionForAddScreen";
export { useCurrencyPicker, useRateHistoryStateOnWideScreen } from "./useCurrencyPicker";
export { CurrencyListContainer, CurrencyListItem } from "./walletActions";
