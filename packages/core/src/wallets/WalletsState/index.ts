export { getHistoryFromResponse } from "./getHistoryFromResponse";
export type { CurrencyListItemData } from "./WalletRow";
export { type WalletSlideData, type WalletsFilterOption, WalletsStateImpl } from "./WalletsStateImpl";
