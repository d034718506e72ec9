import type { StatementSelection } from "common";
import {
  getDirectionFromTransactionFilter,
  getTypeFromTransactionFilter,
  type RouteParams,
  TransactionFilterKind,
} from "core";
import dayjs from "dayjs";

/** The filters that determine which transactions the history shows. A missing filter doesn't hide any transactions. */
export type HistoryFilter = NonNullable<RouteParams<"LIST_HISTORY_ROUTE">>;

/**
 * Use this type to check that a function handles all filters: `others satisfies AllFiltersUsed` only compiles if no
 * filter is left in `others`.
 */
export type AllFiltersUsed = Record<string, never>;

/**
 * Contains every filter, even if its value is `undefined`. If a filter were left out, a history screen that is already
 * open would keep that filter's previous value.
 */
type WholeFilter = HistoryFilter & Record<keyof HistoryFilter, unknown>;

/** Picks the filters from the parameters of a route, and ignores the other parameters. */
export function getFilterFromParams({
  walletId,
  from,
  to,
  transactionFilterKind,
}: HistoryFilter = {}): WholeFilter {
  return { walletId, from, to, transactionFilterKind };
}

export function isSameFilter(one: HistoryFilter, other: HistoryFilter): boolean {
  return JSON.stringify(getFilterFromParams(one)) === JSON.stringify(getFilterFromParams(other));
}

/** Returns the last moment of the day in the user's time zone. Without a date, this is the end of today. */
export function getEndOfDay(date: number | undefined, now: number): number {
  return dayjs(date ?? now)
    .endOf("day")
    .valueOf();
}

/**
 * Removes the end date if it is today and there is no start date. The filters screen opens with today as the end date
 * if the user hasn't chosen one.
 */
export function dropDefaultEndDate(filter: HistoryFilter, now: number): HistoryFilter {
  const { from, to } = filter;
  // If this end date stayed, transactions that are made tomorrow or later wouldn't appear in the history.
  const isUntilToday = from === undefined && to !== undefined && to >= dayjs(now).startOf("day").valueOf();
  return isUntilToday ? { ...filter, to: undefined } : filter;
}

/**
 * Returns which transactions a statement has to cover to match the filter of the history. If the filter has no wallet,
 * the statement covers all wallets.
 */
export function toStatementSelection(
  filter: HistoryFilter,
  allWalletIds: readonly string[],
  now: number,
): StatementSelection {
  const { walletId, from, to, transactionFilterKind: kind = TransactionFilterKind.All, ...others } = filter;
  others satisfies AllFiltersUsed;
  const type = getTypeFromTransactionFilter(kind);
  return {
    wallets_ids: walletId ? [walletId] : [...allWalletIds],
    date_from: from === undefined ? undefined : dayjs(from).format(),
    date_to: dayjs(getEndOfDay(to, now)).format(),
    types: type && [type],
    direction: getDirectionFromTransactionFilter(kind),
  };
}
