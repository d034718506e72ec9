import type { Id, IsoTime, Transaction, TransactionType } from "api";
import type { AccountState } from "../state";

interface Selection {
  wallets_ids?: Id[];
  direction?: "to" | "from";
  types?: TransactionType[];
}
interface Period {
  date_from?: IsoTime;
  date_to?: IsoTime;
  /** Only includes records that are older than this time. */
  last_ts?: IsoTime;
}

/** Returns how many records match. All matching records must come before the others. */
function countLeading<T>(records: readonly T[], fits: (record: T) => boolean): number {
  let low = 0;
  let high = records.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    const record = records[middle];
    if (record !== undefined && fits(record)) {
      low = middle + 1;
    } else {
      high = middle;
    }
  }
  return low;
}

/** Returns a page of records, newest first. The given records must be sorted from oldest to newest. */
export function getPage<T>(
  records: readonly T[],
  timeOf: (record: T) => IsoTime,
  { date_from, date_to, last_ts }: Period,
  limit = records.length,
): { items: T[]; total: number } {
  const start = date_from === undefined ? 0 : countLeading(records, (record) => timeOf(record) < date_from);
  const end = countLeading(
    records,
    (record) =>
      (date_to === undefined || timeOf(record) <= date_to) &&
      (last_ts === undefined || timeOf(record) < last_ts),
  );
  return {
    items: records.slice(Math.max(start, end - limit), Math.max(start, end)).reverse(),
    total: Math.max(0, end - start),
  };
}

function matches(transaction: Transaction, { wallets_ids, direction, types }: Selection): boolean {
  const isListed = (id: Id | null) => id !== null && (wallets_ids?.includes(id) ?? true);
  return (
    (types?.includes(transaction.type) ?? true) &&
    ((direction !== "from" && isListed(transaction.to_wallet_id)) ||
      (direction !== "to" && isListed(transaction.from_wallet_id)))
  );
}

const KEPT_SELECTIONS = 30;

/**
 * The transactions of one account. Caches the results of recent filters and keeps them up to date, so that a long
 * history isn't searched again for each page.
 */
class History {
  private readonly byId = new Map<Id, Transaction>();
  private readonly selections = new Map<string, { selection: Selection; transactions: Transaction[] }>();

  constructor(private readonly account: AccountState) {
    for (const transaction of account.transactions) {
      this.byId.set(transaction.id, transaction);
    }
  }

  get(id: Id): Transaction | undefined {
    return this.byId.get(id);
  }

  add(transaction: Transaction): void {
    this.account.transactions.push(transaction);
    this.byId.set(transaction.id, transaction);
    for (const { selection, transactions } of this.selections.values()) {
      if (matches(transaction, selection)) {
        transactions.push(transaction);
      }
    }
  }

  /** Returns the transactions that match the filter, oldest first. */
  select(selection: Selection): readonly Transaction[] {
    const { wallets_ids, direction, types } = selection;
    const isEveryWallet =
      wallets_ids === undefined || this.account.wallets.every(({ id }) => wallets_ids.includes(id));
    if (isEveryWallet && direction === undefined && types === undefined) {
      return this.account.transactions;
    }
    const key = JSON.stringify([wallets_ids?.toSorted(), direction, types?.toSorted()]);
    const known = this.selections.get(key) ?? {
      selection,
      transactions: this.account.transactions.filter((transaction) => matches(transaction, selection)),
    };
    // Move this result to the end, because the first result is the next to be dropped.
    this.selections.delete(key);
    this.selections.set(key, known);
    const [oldest] = this.selections.keys();
    if (oldest !== undefined && this.selections.size > KEPT_SELECTIONS) {
      this.selections.delete(oldest);
    }
    return known.transactions;
  }

  page(selection: Selection, period: Period, limit?: number): { items: Transaction[]; total: number } {
    return getPage(this.select(selection), ({ created_at }) => created_at, period, limit);
  }
}

const histories = new WeakMap<AccountState, History>();

export function getHistory(account: AccountState): History {
  const history = histories.get(account) ?? new History(account);
  histories.set(account, history);
  return history;
}
