/*
 * Limits how much can leave a wallet per UTC day and month. The used amount isn't stored but
 * summed from the history whenever it is needed. Changes to limits wait as times on the limit
 * itself. Scheduled callbacks apply whatever is due at that moment and save the state, while
 * `applyLimitChangesNow` first moves the waiting times up to the present and leaves saving to its
 * caller.
 */
import type { DecimalText, Id, PlainUtcTime, Wallet, WalletLimit } from "api";
import type { Server } from "../Server";
import type { AccountState, LimitState } from "../state";
import { ApiError } from "./ApiError";
import { getHistory, getPage } from "./history";
import { add, isLargerAmount } from "./money";
import { notifyUser } from "./notificationFeed";

type LimitPeriod = WalletLimit["period"];
const FAILED_STATUSES = new Set(["canceled", "error", "rejected"]);

function plainTime(time: number): PlainUtcTime {
  return new Date(time).toISOString().slice(0, 19);
}

/**
 * The result needs the same format as `created_at`, because `getPage` compares the two as text.
 */
function startOf(period: LimitPeriod, now: number): string {
  const [year, month, day] = new Date(now).toISOString().slice(0, 10).split("-");
  return `${year}-${month}-${period === "daily" ? day : "01"}T00:00:00.000Z`;
}

/** Returns how much has left the wallet in the current UTC day or month, without fees and failed withdrawals. */
function accrued(server: Server, account: AccountState, walletId: Id, period: LimitPeriod): DecimalText {
  const sent = getHistory(account).select({
    wallets_ids: [walletId],
    direction: "from",
    types: ["withdraw", "exchange"],
  });
  // Without a `limit` argument, the page holds all records since the start of the period.
  const { items } = getPage(sent, ({ created_at }) => created_at, {
    date_from: startOf(period, server.time.now()),
  });
  // Withdrawals count with the amount that arrives, exchanges with the amount that is given. A
  // withdrawal that takes 10.5 and delivers 10, plus an exchange of 3, makes 13. Records without a
  // withdrawal status count as not failed.
  return items.reduce((sum, { type, info, from_amount, to_amount }) => {
    const hasFailed = FAILED_STATUSES.has(info.withdraw?.status ?? "");
    return hasFailed ? sum : add(sum, type === "withdraw" ? to_amount : from_amount);
  }, "0");
}

export function toLimitRecord(server: Server, account: AccountState, limit: LimitState): WalletLimit {
  const { id, wallet_id, currency, period, isWaiting, activatedAt, deactivatedAt, deletedAt } = limit;
  return {
    id,
    wallet_id,
    currency,
    period,
    status: isWaiting ? "waiting_for_activation" : "active",
    limit: limit.limit,
    accrued: isWaiting ? "0" : accrued(server, account, wallet_id, period),
    activated_at: plainTime(activatedAt),
    deactivated_at: deactivatedAt === null ? null : plainTime(deactivatedAt),
    deleted_at: deletedAt === null ? null : plainTime(deletedAt),
  };
}

export function findLimit(
  account: AccountState,
  walletId: Id,
  period: LimitPeriod,
  isWaiting: boolean,
): LimitState | undefined {
  // A wallet can have an active and a waiting limit for the same period, so `isWaiting` is needed
  // to tell them apart.
  return account.limits.find(
    (limit) => limit.wallet_id === walletId && limit.period === period && limit.isWaiting === isWaiting,
  );
}

export function requireWithinLimits(
  server: Server,
  account: AccountState,
  wallet: Wallet,
  amount: DecimalText,
): void {
  for (const period of ["daily", "monthly"] as const) {
    const active = findLimit(account, wallet.id, period, false);
    // Reaching the limit exactly is allowed. With a limit of 100 and 60 already used, 40 passes
    // and 41 throws.
    if (active && isLargerAmount(add(accrued(server, account, wallet.id, period), amount), active.limit)) {
      throw new ApiError("LimitExceeded", `The amount exceeds the ${period} limit`);
    }
  }
}

export function removeLimit(account: AccountState, removed: LimitState): void {
  // Creates a new array instead of changing the old one, because `applyDueLimitChanges` calls this
  // while it loops over the old one.
  account.limits = account.limits.filter((limit) => limit !== removed);
}

/** Applies all limit changes that are due. */
function applyDueLimitChanges(server: Server, account: AccountState): void {
  const now = server.time.now();
  for (const limit of account.limits) {
    const isReplaced = limit.deactivatedAt !== null && limit.deactivatedAt <= now;
    const isDeleted = limit.deletedAt !== null && limit.deletedAt <= now;
    const isActivated = limit.isWaiting && limit.activatedAt <= now;
    if (isReplaced || isDeleted) {
      removeLimit(account, limit);
    }
    if (isActivated) {
      limit.isWaiting = false;
    }
    // A replaced limit disappears without a message. A limit that is deleted and activated in the
    // same run causes only one.
    if (isDeleted || isActivated) {
      notifyUser(server, account, "transaction_limit", { currency: limit.currency });
    }
  }
}

/** Makes pending limit changes take effect on time. */
export function scheduleLimitChanges(server: Server, account: AccountState): void {
  for (const { isWaiting, activatedAt, deletedAt } of account.limits) {
    for (const at of [isWaiting ? activatedAt : null, deletedAt]) {
      if (at !== null) {
        // The callback isn't tied to one limit but checks all times again. If a limit was removed
        // in the meantime, or the same change was scheduled twice, the extra callback finds
        // nothing due for it.
        server.time.schedule(at, () => {
          applyDueLimitChanges(server, account);
          server.save();
        });
      }
    }
  }
}

export function applyLimitChangesNow(server: Server, account: AccountState): void {
  const now = server.time.now();
  for (const limit of account.limits) {
    limit.activatedAt = Math.min(limit.activatedAt, now);
    // `&&` leaves null as it is, so limits without a planned replacement or deletion are kept.
    limit.deactivatedAt = limit.deactivatedAt && now;
    limit.deletedAt = limit.deletedAt && now;
  }
  applyDueLimitChanges(server, account);
}
