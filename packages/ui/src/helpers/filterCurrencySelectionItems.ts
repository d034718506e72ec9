interface CurrencyItem {
  cryptoCurrency: { name: string; code: string };
}

/** Returns the items of a currency picker whose name or code contains the search text. */
export function filterCurrencySelectionItems<Item extends CurrencyItem>(
  items: readonly Item[],
  query?: string,
): Item[];
export function filterCurrencySelectionItems<Item extends CurrencyItem>(
  items: readonly Item[] | undefined,
  query?: string,
): Item[] | undefined;
export function filterCurrencySelectionItems<Item extends CurrencyItem>(
  items: readonly Item[] | undefined,
  query = "",
): Item[] | undefined {
  const wanted = query.trim().toLowerCase();
  return items?.filter(({ cryptoCurrency: { name, code } }) =>
    [name, code].some((text) => text.toLowerCase().includes(wanted)),
  );
}
