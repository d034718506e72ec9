/*
 * Lists, creates and removes the spending limits of an account's wallets. A wallet has at most one
 * active and one waiting limit per period, and creating a limit keeps it that way. The first limit
 * applies at once, while replacing or removing an active limit only records a future date and
 * schedules the change. The handlers share account.limits and notify the user after each change.
 */
import type { Id } from "api";
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { findLimit, removeLimit, scheduleLimitChanges, toLimitRecord } from "../domain/limits";
import { isLargerAmount } from "../domain/money";
import { notifyUser } from "../domain/notificationFeed";
import { getWallet } from "../domain/wallets";
import type { AccountState, LimitState } from "../state";
import type { Methods } from "./Method";
import { amount, text } from "./schemas";

/**
 * Searches only the caller's account, so the id of another account's limit counts as unknown.
 */
function getLimit(account: AccountState, id: Id): LimitState {
  const found = account.limits.find((limit) => limit.id === id);
  if (!found) {
    throw new ApiError("InvalidParams", `Unknown limit ${id}`);
  }
  return found;
}

export const limitMethods: Methods<
  "wallets.limits" | "wallets.limits.create" | "wallets.limits.delete" | "wallets.limits.delete.cancel"
> = {
  "wallets.limits": {
    params: v.object({ wallets_ids: v.optional(v.array(text)) }),
    handle: ({ server, account }, { wallets_ids }) => ({
      limits: account.limits
        .filter(({ wallet_id }) => wallets_ids?.includes(wallet_id) ?? true)
        // Active limits come before waiting ones.
        .toSorted((a, b) => Number(a.isWaiting) - Number(b.isWaiting))
        .map((limit) => toLimitRecord(server, account, limit)),
    }),
  },

  "wallets.limits.create": {
    params: v.object({ wallet_id: text, limit: amount, limit_period: v.picklist(["daily", "monthly"]) }),
    handle({ server, account }, { wallet_id, limit, limit_period: period }) {
      const { currency } = getWallet(account, wallet_id);
      if (limit === "0") {
        throw new ApiError("InvalidParams", "limit: must be above zero");
      }
      const other = findLimit(account, wallet_id, period === "daily" ? "monthly" : "daily", false);
      // Puts the new limit and the active limit of the other period in a fixed order, whichever of
      // them is new. With an active daily limit of 2, a new monthly limit of 1 gives the pair 2
      // and 1, which is refused. Equal limits pass.
      const [daily, monthly] = period === "daily" ? [limit, other?.limit] : [other?.limit, limit];
      if (daily !== undefined && monthly !== undefined && isLargerAmount(daily, monthly)) {
        throw new ApiError("LimitExceeded", "The daily limit is above the monthly one");
      }

      const now = server.time.now();
      const active = findLimit(account, wallet_id, period, false);
      const activatedAt = active ? now + server.numbers.limitChangeDelay : now;
      if (active) {
        // The old limit ends at the moment the new one starts, so the wallet is never without a
        // limit in between. The replacement also cancels a pending removal of the old limit.
        active.deactivatedAt = activatedAt;
        active.deletedAt = null;
      }
      const waiting = findLimit(account, wallet_id, period, true);
      if (waiting) {
        // A newer request supersedes the one still waiting, and its delay starts again from now.
        removeLimit(account, waiting);
      }
      const created: LimitState = {
        id: server.random.id(),
        wallet_id,
        currency,
        period,
        limit,
        isWaiting: active !== undefined,
        activatedAt,
        deactivatedAt: null,
        deletedAt: null,
      };
      account.limits.push(created);
      scheduleLimitChanges(server, account);
      notifyUser(server, account, "transaction_limit", { currency });
      return { wallet_limit: toLimitRecord(server, account, created) };
    },
  },

  "wallets.limits.delete": {
    params: v.object({ limit_id: text }),
    handle({ server, account }, { limit_id }) {
      const limit = getLimit(account, limit_id);
      const { wallet_id, period, currency } = limit;
      const active = findLimit(account, wallet_id, period, false);
      const waiting = findLimit(account, wallet_id, period, true);
      // Deleting either limit of the pair drops the planned replacement, so the active limit must
      // lose its end date too. If the request named the waiting limit, nothing more is needed.
      if (active) {
        active.deactivatedAt = null;
      }
      if (waiting) {
        removeLimit(account, waiting);
      }
      if (limit === active) {
        // Keeps the date of an earlier request, so repeating the deletion doesn't postpone it.
        active.deletedAt ??= server.time.now() + server.numbers.limitChangeDelay;
        scheduleLimitChanges(server, account);
      }
      notifyUser(server, account, "transaction_limit", { currency });
      return {};
    },
  },

  "wallets.limits.delete.cancel": {
    params: v.object({ limit_id: text }),
    handle({ server, account }, { limit_id }) {
      const limit = getLimit(account, limit_id);
      // Clearing the date is enough to keep the limit. A waiting replacement that the deletion
      // dropped doesn't come back.
      limit.deletedAt = null;
      notifyUser(server, account, "transaction_limit", { currency: limit.currency });
      return {};
    },
  },
};
