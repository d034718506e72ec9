import type { Transaction } from "api";
import type { Server } from "../Server";
import type { AccountState, Statement } from "../state";
import { getHistory } from "./history";

/** Returns the transactions of a statement, newest first. */
export function getStatementTransactions(
  account: AccountState,
  selection: Statement["selection"],
): Transaction[] {
  const history = getHistory(account);
  if ("transaction_id" in selection) {
    return [history.get(selection.transaction_id) ?? []].flat();
  }
  return history.page(selection, selection).items;
}

/** Returns the transactions of the account's statement that has this token, if the token is still valid. */
export function findTransactionsByStatementToken(
  server: Server,
  account: AccountState | undefined,
  token: string | undefined,
): Transaction[] | undefined {
  const statement = account?.statements.find((candidate) => candidate.token === token);
  const age = server.time.now() - (statement?.createdAt ?? 0);
  return account && statement && age <= server.numbers.statementTokenLife
    ? getStatementTransactions(account, statement.selection)
    : undefined;
}
