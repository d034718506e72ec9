export * from "./CurrencyAll";
export * from "./CurrencyListItem";
export type { CurrencySelectionListItemData } from "./CurrencySelectionListItemData";
export * from "./MdCurrencyListItem";
export * from "./PriceDiff";
