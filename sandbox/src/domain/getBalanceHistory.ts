/*
 * Rebuilds past balances by undoing transactions, newest first, while stepping back one day at a
 * time. Each day's balances are valued at the rate for that day, in the user's base fiat currency.
 */
import type { JsonRpcResult } from "api";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { decimal } from "./money";
import { findRate } from "./rates";

const DAY = 24 * 3600 * 1000;
const DAYS = 30;

type Points = JsonRpcResult<"wallets.balance_history">["items"];

/**
 * Returns the total value of the visible wallets on each of the last `DAYS` days, calculated backwards from the current
 * balances. Returns a single zero if there are no transactions.
 */
export function getBalanceHistory(server: Server, account: AccountState): Points {
  const now = server.time.now();
  const { transactions, wallets, profile } = account;
  if (transactions.length === 0) {
    return [{ amount: 0, timestamp: new Date(now).toISOString() }];
  }
  // Works on a separate map, so the wallets keep their current totals.
  const totals = new Map(wallets.map(({ id, total }) => [id, decimal(total)]));
  const points: Points = [];
  let next = transactions.length - 1;
  for (let age = 0; age < DAYS * DAY; age += DAY) {
    const timestamp = new Date(now - age).toISOString();
    // `next` carries over between days, so each transaction is undone at most once. ISO times in
    // this format sort correctly as text. With a balance of 5 and a deposit of 2 twelve hours ago,
    // today's point uses 5 and yesterday's 3.
    for (let moved = transactions[next]; moved && moved.created_at > timestamp; moved = transactions[next]) {
      const { from_wallet_id: from, to_wallet_id: to } = moved;
      if (from !== null) {
        totals.set(from, decimal(totals.get(from) ?? 0).plus(moved.from_amount));
      }
      if (to !== null) {
        totals.set(to, decimal(totals.get(to) ?? 0).minus(moved.to_amount));
      }
      next -= 1;
    }
    let worth = decimal(0);
    for (const { id, currency } of wallets.filter(({ is_visible }) => is_visible)) {
      // A currency without a rate adds nothing to the total.
      const rate = findRate(server, currency, profile.base_fiat, age);
      worth = worth.plus(decimal(totals.get(id) ?? 0).times(rate ?? 0));
    }
    points.unshift({ amount: worth.decimalPlaces(2).toNumber(), timestamp });
  }
  return points;
}
