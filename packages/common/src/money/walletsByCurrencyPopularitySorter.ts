/** For `sort`: the currencies without a position come last. */
export function walletsByCurrencyPopularitySorter(
  a: { currency: string },
  b: { currency: string },
  positions: Readonly<Record<string, number>>,
): number {
  return getPosition(a.currency) - getPosition(b.currency);

  function getPosition(currency: string): number {
    // A finite number: the difference of two infinite ones is none.
    return positions[currency] ?? Number.MAX_SAFE_INTEGER;
  }
}
