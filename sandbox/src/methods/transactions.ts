/*
 * Serves a user's transaction history: a filtered page, a single record, and a token for a
 * statement. All three methods read through the history or statement helpers, and only the token
 * method changes state, by rewriting the account's list of statements. That list keeps the chosen
 * filters next to the token rather than a copy of the transactions.
 */
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { getHistory } from "../domain/history";
import { getStatementTransactions } from "../domain/statements";
import type { Methods } from "./Method";
import { pageSize, text, time } from "./schemas";

/**
 * Shared by the history page and the statement, so both accept the same filters.
 */
const selection = {
  direction: v.optional(v.picklist(["to", "from"])),
  types: v.optional(
    v.array(
      v.picklist([
        "exchange",
        "withdraw",
        "rollback",
        "incoming",
        "referral_incoming",
        "promo_incoming",
        "refund",
      ]),
    ),
  ),
  date_from: v.optional(time),
};

export const transactionMethods: Methods<
  "wallets.transactions" | "wallets.transactions.get" | "wallets.transactions.report_token.create"
> = {
  "wallets.transactions": {
    params: v.object({
      ...selection,
      wallets_ids: v.optional(v.array(text)),
      date_to: v.optional(time),
      limit: v.optional(pageSize),
      last_ts: v.optional(time),
    }),
    handle: ({ account }, { limit, ...query }) => getHistory(account).page(query, query, limit),
  },

  "wallets.transactions.get": {
    params: v.object({ transaction_id: text }),
    // An unknown id fails as invalid parameters instead of returning an empty result.
    handle({ account }, { transaction_id }) {
      const transaction = getHistory(account).get(transaction_id);
      if (!transaction) {
        throw new ApiError("InvalidParams", `Unknown transaction ${transaction_id}`);
      }
      return { transaction };
    },
  },

  "wallets.transactions.report_token.create": {
    params: v.union([
      v.object({ transaction_id: text }),
      v.object({ ...selection, wallets_ids: v.array(text), date_to: time }),
    ]),
    handle({ server, account }, chosen) {
      // This check comes before the token is drawn, so an empty selection leaves the account
      // unchanged.
      if (getStatementTransactions(account, chosen).length === 0) {
        throw new ApiError("ReportHasNoTransactions");
      }
      const now = server.time.now();
      const { statementTokenLife } = server.numbers;
      const token = server.random.text(32);
      // Each new token also drops expired entries; one whose age equals statementTokenLife exactly
      // is still kept.
      account.statements = [
        ...account.statements.filter(({ createdAt }) => now - createdAt <= statementTokenLife),
        { token, selection: chosen, createdAt: now },
      ];
      return { token };
    },
  },
};
