/** Compares two wallets for `sort`. Currencies without a position come last. */
export function walletsByCurrencyPopularitySorter(
  a: { currency: string },
  b: { currency: string },
  positions: Readonly<Record<string, number>>,
): number {
  return getPosition(a.currency) - getPosition(b.currency);

  function getPosition(currency: string): number {
    // `Infinity` wouldn't work here, because the difference of two infinite numbers is NaN.
    return positions[currency] ?? Number.MAX_SAFE_INTEGER;
  }
}
