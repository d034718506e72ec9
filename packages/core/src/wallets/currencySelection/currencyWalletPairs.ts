import type { CryptoCurrency, Wallet } from "api";
import { walletsByCurrencyPopularitySorter } from "common";

/** A currency and one of the user's wallets for it, if there is any. */
export type CurrencyWalletPair = readonly [currency: CryptoCurrency, wallet?: Wallet];

/** Returns the wallets with their currencies. Popular currencies come first. */
export function getCurrencyWalletPairsForUserWallets(
  currencies: readonly CryptoCurrency[],
  wallets: readonly Wallet[],
): CurrencyWalletPair[] {
  const byCode = new Map(currencies.map((currency) => [currency.code, currency]));
  const positions = Object.fromEntries(currencies.map(({ code }, position) => [code, position]));
  return [...wallets]
    .sort((a, b) => walletsByCurrencyPopularitySorter(a, b, positions))
    .flatMap((wallet) => {
      const currency = byCode.get(wallet.currency);
      return currency ? [[currency, wallet] as const] : [];
    });
}

/** Returns the user's wallets first, and then the currencies for which they have no wallet. */
export function getCurrencyWalletPairsForAllCurrencies(
  currencies: readonly CryptoCurrency[],
  wallets: readonly Wallet[],
): CurrencyWalletPair[] {
  const owned = new Set(wallets.map(({ currency }) => currency));
  return [
    ...getCurrencyWalletPairsForUserWallets(currencies, wallets),
    ...currencies.filter(({ code }) => !owned.has(code)).map((currency) => [currency] as const),
  ];
}
