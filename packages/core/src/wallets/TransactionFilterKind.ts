/** What the history screens filter by. */
export const TransactionFilterKind = {
  All: "all",
  To: "to",
  From: "from",
  Withdraw: "withdraw",
  Incoming: "incoming",
  Exchange: "exchange",
  Rollback: "rollback",
  ReferralIncoming: "referral_incoming",
  PromoIncoming: "promo_incoming",
} as const;
/**
 * The union of the strings above, such as "to" or "promo_incoming", so a new entry there widens
 * this type too.
 */
export type TransactionFilterKind = (typeof TransactionFilterKind)[keyof typeof TransactionFilterKind];
