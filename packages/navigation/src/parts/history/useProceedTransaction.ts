import { fromISODateString } from "common";
import {
  type AggregationItem,
  type AggregationItemStatus,
  OPERATION_KIND_MAP,
  type TransactionFilterKind,
  toCurrencyDescriptionFromCrypto,
  useRoot,
} from "core";
import { useMemo } from "react";

/** What is shown of one side of a transaction. */
export interface HistoryListItemData {
  status: AggregationItemStatus;
  /** Nothing for a kind that this app doesn't know. */
  kind?: TransactionFilterKind;
  cryptoCode: string;
  /** Like the digits, nothing while the currencies load. */
  cryptoName?: string;
  cryptoFractionDigits?: number;
  /** Negative on the paying side. */
  cryptoValue: string;
  date: number;
}

/** For observing views. */
export function useProceedTransaction(transaction: AggregationItem): HistoryListItemData {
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
      date: fromISODateString(createdAt),
    };
  }, [transaction, currency]);
}
