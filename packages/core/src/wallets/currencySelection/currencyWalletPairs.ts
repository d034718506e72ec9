import type { CryptoCurrency, Wallet } from "api";
import { walletsByCurrencyPopularitySorter } from "common";

/** A currency with one of the user's wallets of it, or with none. */
export type CurrencyWalletPair = readonly [currency: CryptoCurrency, wallet?: Wallet];

/** One pair a wallet. The more popular a currency, the earlier. */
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

/** The user's wallets, then the currencies that he has none of, not even a hidden one. */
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
