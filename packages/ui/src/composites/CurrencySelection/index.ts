export { type CurrencySection, CurrencySectionSelectionList } from "./CurrencySectionSelectionList";
export { CurrencySelectionHeader } from "./CurrencySelectionHeader";
export { CurrencySelectionList } from "./CurrencySelectionList";
export { CurrencySelectionViewContainer } from "./CurrencySelectionViewContainer";
export { CurrencySkeletonList } from "./CurrencySkeletonList";
export { CurrenciesListState, getCurrenciesListState } from "./currenciesListState";
export {
  FilteredToEmptyCurrencySelectionList,
  FilteredToEmptyCurrencySelectionTopMessage,
} from "./FilteredToEmptyCurrencySelectionList";
export { NoCurrencyViewContainer } from "./NoCurrencyViewContainer";
export { WideListFrame } from "./WideListFrame";
