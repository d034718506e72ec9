/**
 * Derives what a currency picker should show from two lists: all currencies, and those left after
 * the search.
 */
export enum CurrenciesListState {
  Loading,
  Empty,
  /** There are currencies, but none that match the search. */
  FilteredToEmpty,
  Normal,
}

export function getCurrenciesListState(
  all: readonly unknown[] | undefined,
  shown: readonly unknown[] | undefined,
): CurrenciesListState {
  if (!all || !shown) {
    return CurrenciesListState.Loading;
  }
  // Has to come before the check of `shown`: without any currencies both lists are empty, which
  // isn't a failed search.
  if (all.length === 0) {
    return CurrenciesListState.Empty;
  }
  return shown.length === 0 ? CurrenciesListState.FilteredToEmpty : CurrenciesListState.Normal;
}
