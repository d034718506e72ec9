export { CurrencyAll } from "./CurrencyAll";
export { CurrencyListItem } from "./CurrencyListItem";
export type { CurrencySelectionListItemData } from "./CurrencySelectionListItemData";
export { MdCurrencyListItem } from "./MdCurrencyListItem";
export { PriceDiff } from "./PriceDiff";
