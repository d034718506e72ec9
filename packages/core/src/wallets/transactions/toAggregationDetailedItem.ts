/*
 * Turns one transaction into what the history shows: rows for a list, or a single object with both
 * sides. Both paths begin with summarize, which derives the status and kind and copies the shared
 * fields, so a row and the details of the same transaction agree on them. Rows are limited to the
 * given wallets and side, and the sending row carries a negated amount; the detailed object has
 * neither the limit nor the changed sign. Unknown values don't fail: an unknown kind stays
 * undefined, and an unknown withdrawal status counts as pending.
 */
import type { Transaction } from "api";
import BigNumber from "bignumber.js";
import { TransactionFilterKind } from "../../navigation/routeModel";
import type { TransferSide } from "./filters";

/** The kinds of rows in the history. */
export enum AggregationItemKind {
  /**
   * Its value is 0, so compare a kind with undefined instead of testing whether it is truthy.
   */
  Exchange,
  Rollback,
  Incoming,
  Withdrawal,
  ReferralIncoming,
  PromoIncoming,
}

export enum AggregationItemStatus {
  Created,
  Canceled,
  Pending,
  Completed,
  Error,
  Rejected,
  Reversed,
}

interface TransactionSummary {
  id: string;
  createdAt: string;
  status: AggregationItemStatus;
  kind?: AggregationItemKind;
  info: Transaction["info"];
  front_info: Transaction["front_info"];
  comment?: string;
}

/** One side of a transaction. The history shows it as a row. */
export interface AggregationItem extends TransactionSummary {
  /**
   * Both rows of a transaction have the same id, so this is what tells them apart when its two
   * wallets differ.
   */
  walletId: string;
  currencyCode: string;
  /** Negative on the sending side. */
  amount: string;
}

/** Both sides of a transaction. */
export interface AggregationDetailedItem extends TransactionSummary {
  fromWalletId: string | null;
  walletId: string | null;
  currencyCode: string;
  currencyFrom: string;
  amountTo: string;
  amountFrom: string;
}

/**
 * Looked up with the front type as well as the type, so a key has to mean the same in both.
 * Refunds are listed as incoming.
 */
const KINDS: ReadonlyMap<string, AggregationItemKind> = new Map([
  ["exchange", AggregationItemKind.Exchange],
  ["withdraw", AggregationItemKind.Withdrawal],
  ["rollback", AggregationItemKind.Rollback],
  ["incoming", AggregationItemKind.Incoming],
  ["refund", AggregationItemKind.Incoming],
  ["referral_incoming", AggregationItemKind.ReferralIncoming],
  ["promo_incoming", AggregationItemKind.PromoIncoming],
]);

/** Maps the kind of a transaction to the filter kind, which determines the transaction's icon and label. */
export const OPERATION_KIND_MAP: Readonly<Record<AggregationItemKind, TransactionFilterKind>> = {
  [AggregationItemKind.Exchange]: TransactionFilterKind.Exchange,
  [AggregationItemKind.Rollback]: TransactionFilterKind.Rollback,
  [AggregationItemKind.Incoming]: TransactionFilterKind.Incoming,
  [AggregationItemKind.Withdrawal]: TransactionFilterKind.Withdraw,
  [AggregationItemKind.ReferralIncoming]: TransactionFilterKind.ReferralIncoming,
  [AggregationItemKind.PromoIncoming]: TransactionFilterKind.PromoIncoming,
};

/** Returns the rows of a transaction, one for each side that belongs to one of the wallets. */
export function toAggregationItems(
  transaction: Transaction,
  walletIds: ReadonlySet<string>,
  side?: TransferSide,
): AggregationItem[] {
  const summary = summarize(transaction);
  const { to_wallet_id: toId, from_wallet_id: fromId } = transaction;
  const items: AggregationItem[] = [];
  // The receiving row comes first. A side leaves out the opposite row, so "from" skips this one,
  // and without a side both can appear.
  if (toId !== null && walletIds.has(toId) && side !== "from") {
    const { to_currency: currencyCode, to_amount: amount } = transaction;
    items.push({ ...summary, walletId: toId, currencyCode, amount });
  }
  if (fromId !== null && walletIds.has(fromId) && side !== "to") {
    const { from_currency: currencyCode, from_amount } = transaction;
    items.push({ ...summary, walletId: fromId, currencyCode, amount: negateAmount(from_amount) });
  }
  return items;
}

/** Returns the amount with the opposite sign, as it's shown on the sending side. */
export function negateAmount(amount: string): string {
  // Don't use `negated()`, because it turns 0 into "-0".
  return new BigNumber(0).minus(amount).toFixed();
}

export function toAggregationDetailedItem(transaction: Transaction): AggregationDetailedItem {
  return {
    ...summarize(transaction),
    fromWalletId: transaction.from_wallet_id,
    walletId: transaction.to_wallet_id,
    currencyCode: transaction.to_currency,
    currencyFrom: transaction.from_currency,
    amountTo: transaction.to_amount,
    amountFrom: transaction.from_amount,
  };
}

/**
 * The withdrawal status only counts for the type "withdraw", so a rollback that carries the
 * withdrawal status "error" is still Reversed. A withdrawal without a status is Completed, like
 * the remaining types.
 */
export function getAggregationItemStatus({
  type,
  info,
}: Pick<Transaction, "type" | "info">): AggregationItemStatus {
  const withdrawalStatus = info.withdraw?.status;
  if (type === "withdraw" && withdrawalStatus) {
    return fromWithdrawalStatus(withdrawalStatus);
  }
  return type === "rollback" ? AggregationItemStatus.Reversed : AggregationItemStatus.Completed;
}

export function fromWithdrawalStatus(status: string): AggregationItemStatus {
  switch (status) {
    case "created":
      return AggregationItemStatus.Created;
    case "canceled":
      return AggregationItemStatus.Canceled;
    case "completed":
      return AggregationItemStatus.Completed;
    case "error":
      return AggregationItemStatus.Error;
    case "rejected":
      return AggregationItemStatus.Rejected;
    default:
      return AggregationItemStatus.Pending;
  }
}

/**
 * The front type wins over the type: "incoming" with the front type "referral_incoming" becomes
 * ReferralIncoming. A front type that KINDS lacks falls back to the type.
 */
function summarize(transaction: Transaction): TransactionSummary {
  const { id, created_at: createdAt, type, info, front_info, comment } = transaction;
  return {
    id,
    createdAt,
    status: getAggregationItemStatus(transaction),
    kind: KINDS.get(front_info.frontType ?? "") ?? KINDS.get(type),
    info,
    front_info,
    comment,
  };
}
