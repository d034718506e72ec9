import { type TextKey, TransactionFilterKind } from "core";

/** The names of the kinds of transactions. */
export const transactionKindLabels: Readonly<Record<TransactionFilterKind, TextKey>> = {
  [TransactionFilterKind.All]: "historyOperationFilterScreen.operation.all",
  [TransactionFilterKind.Incoming]: "historyOperationFilterScreen.operation.deposit",
  [TransactionFilterKind.Withdraw]: "historyOperationFilterScreen.operation.widthrawal",
  [TransactionFilterKind.To]: "historyOperationFilterScreen.operation.incoming",
  [TransactionFilterKind.From]: "historyOperationFilterScreen.operation.outgoing",
  [TransactionFilterKind.Exchange]: "historyOperationFilterScreen.operation.exchange",
  [TransactionFilterKind.Rollback]: "historyOperationFilterScreen.operation.rollback",
  [TransactionFilterKind.ReferralIncoming]: "historyOperationFilterScreen.operation.incoming",
  [TransactionFilterKind.PromoIncoming]: "historyOperationFilterScreen.operation.incoming",
};
