/*
 * Turns a transaction and its currency from the store into display values, and recomputes them
 * only when either object is replaced.
 */
import { fromISODateString } from "common";
import { type AggregationItem, OPERATION_KIND_MAP, toCurrencyDescriptionFromCrypto, useRoot } from "core";
import { useMemo } from "react";

/** For observing views: what the card shows of a transaction. */
export function useProceedTransaction(transaction: AggregationItem) {
  // Read outside `useMemo`, so that the observing view tracks it. Until the currency is known,
  // `cryptoName`, `cryptoFractionDigits` and `decimals` are undefined.
  const currency = useRoot().currencyStore.getCryptoCurrency(transaction.currencyCode);
  return useMemo(() => {
    const { status, kind, currencyCode, amount, createdAt } = transaction;
    const { name, fractionDigits } = currency ? toCurrencyDescriptionFromCrypto(currency) : {};
    return {
      status,
      kind: kind === undefined ? undefined : OPERATION_KIND_MAP[kind],
      cryptoCode: currencyCode,
      cryptoName: name,
      cryptoFractionDigits: fractionDigits,
      cryptoValue: amount,
      decimals: fractionDigits,
      date: fromISODateString(createdAt),
    };
  }, [transaction, currency]);
}
