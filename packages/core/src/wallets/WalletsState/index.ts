export { getHistoryFromResponse } from "./getHistoryFromResponse";
export type { CurrencyListItemData } from "./WalletRow";
export * from "./WalletsStateImpl";
