/*
 * Defines the shape of a wallet group and builds the sample list once, when the module loads. All
 * the groups share the same two currencies and differ in type and amounts.
 */
import { type CurrencyDescription, MOCK_BITCOIN_CURRENCY, MOCK_USD_CURRENCY } from "core";

/**
 * The values are also the titles that the rows show, so changing one changes the visible text.
 */
export enum WalletType {
  All = "All",
  Private = "Private",
  Trading = "Trading",
}

export interface WalletGroupData {
  /**
   * Must be unique, because the list uses it as the key of the row.
   */
  id: number;
  walletType: WalletType;
  walletFiat: CurrencyDescription;
  walletFiatValue: number;
  walletCurrency: CurrencyDescription;
  walletCurrencyValue: number;
}

/** Made-up groups, because the app has no real wallet groups yet. */
export const sampleWalletGroups: readonly WalletGroupData[] = [
  createGroup(1, WalletType.All, 0, 0.00000321),
  createGroup(2, WalletType.Private, 12.187, 0.38923701),
  createGroup(3, WalletType.Trading, 3.591, 0.38923701),
];

function createGroup(
  id: number,
  walletType: WalletType,
  walletFiatValue: number,
  walletCurrencyValue: number,
): WalletGroupData {
  return {
    id,
    walletType,
    walletFiat: MOCK_USD_CURRENCY,
    walletFiatValue,
    walletCurrency: MOCK_BITCOIN_CURRENCY,
    walletCurrencyValue,
  };
}
