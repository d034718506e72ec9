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

/**
 * What the app shows about one side of a transaction. In the history, a transaction between two of the user's wallets
 * can have two rows, one for each side.
 */
export interface HistoryListItemData {
  status: AggregationItemStatus;
  /** `undefined` for a kind of transaction that this version of the app doesn't know. */
  kind?: TransactionFilterKind;
  cryptoCode: string;
  /** This and `cryptoFractionDigits` are `undefined` until the currency has been loaded. */
  cryptoName?: string;
  cryptoFractionDigits?: number;
  /** Negative for an amount that the user pays. */
  cryptoValue: string;
  date: number;
}

/** Returns the data that the history shows for a transaction. Only use this in observer components. */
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
