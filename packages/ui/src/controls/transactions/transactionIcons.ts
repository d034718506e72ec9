/*
 * Maps each kind of transaction to a flat and a rounded icon. `TransactionIcon` uses the flat one,
 * and `TransactionFilterIcon` picks one by its `flat` property. The keys are typed as plain
 * strings and the entries as optional, so the compiler makes callers handle a missing entry: one
 * draws a dot, the other nothing.
 */
import { TransactionFilterKind } from "core";
import {
  type Icon,
  TransactionAllRoundedSvg,
  TransactionAllSvg,
  TransactionExchangeRoundedSvg,
  TransactionExchangeSvg,
  TransactionFromRoundedSvg,
  TransactionFromSvg,
  TransactionIncomingRoundedSvg,
  TransactionIncomingSvg,
  TransactionRollbackRoundedSvg,
  TransactionRollbackSvg,
  TransactionToRoundedSvg,
  TransactionToSvg,
  TransactionWithdrawRoundedSvg,
  TransactionWithdrawSvg,
} from "../../icons";

interface TransactionIcons {
  flat: Icon;
  rounded: Icon;
}

/**
 * Ordinary, referral and promo income share this pair, so a change here affects all three. Only
 * their labels can tell them apart.
 */
const incoming = { flat: TransactionIncomingSvg, rounded: TransactionIncomingRoundedSvg };

/** The icons by kind of transaction. The server may send kinds that this app doesn't know, and these have no icons. */
export const transactionIcons: Partial<Record<string, TransactionIcons>> = {
  [TransactionFilterKind.Incoming]: incoming,
  [TransactionFilterKind.ReferralIncoming]: incoming,
  [TransactionFilterKind.PromoIncoming]: incoming,
  [TransactionFilterKind.Withdraw]: { flat: TransactionWithdrawSvg, rounded: TransactionWithdrawRoundedSvg },
  [TransactionFilterKind.Exchange]: { flat: TransactionExchangeSvg, rounded: TransactionExchangeRoundedSvg },
  [TransactionFilterKind.Rollback]: { flat: TransactionRollbackSvg, rounded: TransactionRollbackRoundedSvg },
  [TransactionFilterKind.All]: { flat: TransactionAllSvg, rounded: TransactionAllRoundedSvg },
  [TransactionFilterKind.To]: { flat: TransactionToSvg, rounded: TransactionToRoundedSvg },
  [TransactionFilterKind.From]: { flat: TransactionFromSvg, rounded: TransactionFromRoundedSvg },
};
