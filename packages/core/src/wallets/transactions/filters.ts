import type { TransactionType } from "api";
import { TransactionFilterKind } from "../../navigation/routeModel";

/** "to" stands for money that has arrived in the user's wallets, and "from" for money that has left them. */
export type TransferSide = "to" | "from";

export function getDirectionFromTransactionFilter(kind: TransactionFilterKind): TransferSide | undefined {
  return kind === TransactionFilterKind.To || kind === TransactionFilterKind.From ? kind : undefined;
}

export function getTypeFromTransactionFilter(kind: TransactionFilterKind): TransactionType | undefined {
  switch (kind) {
    case TransactionFilterKind.Exchange:
    case TransactionFilterKind.Incoming:
    case TransactionFilterKind.Rollback:
    case TransactionFilterKind.Withdraw:
      return kind;
    default:
      return undefined;
  }
}
