import type { StatementSelection } from "common";
import {
  getDirectionFromTransactionFilter,
  getTypeFromTransactionFilter,
  type RouteParams,
  TransactionFilterKind,
} from "core";
import dayjs from "dayjs";

/** Which transactions the history shows. What is missing narrows nothing. */
export type HistoryFilter = NonNullable<RouteParams<"LIST_HISTORY_ROUTE">>;

/** What is left of a filter. Whoever adds one is told by the compiler where it has to be used. */
export type AllFiltersUsed = Record<string, never>;

/** What the filter lacks is there without a value: a tab keeps what it isn't told. */
type WholeFilter = HistoryFilter & Record<keyof HistoryFilter, unknown>;

/** The parameters of a page hold more in the wide layout. */
export function pickFilter({ walletId, from, to, transactionFilterKind }: HistoryFilter = {}): WholeFilter {
  return { walletId, from, to, transactionFilterKind };
}

export function isSameFilter(one: HistoryFilter, other: HistoryFilter): boolean {
  return JSON.stringify(pickFilter(one)) === JSON.stringify(pickFilter(other));
}

/** The last moment of the day, by the clock of the user. Without a day: of the current one. */
export function getEndOfDay(date: number | undefined, now: number): number {
  return dayjs(date ?? now)
    .endOf("day")
    .valueOf();
}

/** What the history is to show after a visit to the filters, which name the current day where none was chosen. */
export function dropDefaultEndDate(filter: HistoryFilter, now: number): HistoryFilter {
  const { from, to } = filter;
  // Kept, it would hide what happens tomorrow.
  const isUntilToday = from === undefined && to !== undefined && to >= dayjs(now).startOf("day").valueOf();
  return isUntilToday ? { ...filter, to: undefined } : filter;
}

/** A statement of the same transactions. Without a wallet: of all of them. */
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
