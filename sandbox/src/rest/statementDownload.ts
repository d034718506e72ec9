/*
 * Finds the transactions that go with an account's statement token and sends them as a PDF table
 * with one row for each.
 */
import { RestErrorCode, type Transaction } from "api";
import { RestError } from "../domain/ApiError";
import { findTransactionsByStatementToken } from "../domain/statements";
import type { Server } from "../Server";
import { createPdf, type PdfCell } from "./pdf";
import type { RestApp } from "./RestApp";

/**
 * Horizontal positions of the five columns. A sixth text in a row would fall back to 0 and land on
 * top of the first.
 */
const COLUMNS = [0, 110, 200, 330, 420];

function row(...texts: string[]): PdfCell[] {
  return texts.map((text, column) => ({ text, x: COLUMNS[column] ?? 0 }));
}

function transactionRow({ created_at, type, info, ...sides }: Transaction): PdfCell[] {
  const { from_wallet_id, from_amount, from_currency, to_wallet_id, to_amount, to_currency } = sides;
  // The first 16 characters of the time end at the minute. A side without a wallet stays blank, so
  // a transaction with both sides fills both Out and In.
  return row(
    created_at.slice(0, 16).replace("T", " "),
    type,
    from_wallet_id === null ? "" : `-${from_amount} ${from_currency}`,
    to_wallet_id === null ? "" : `+${to_amount} ${to_currency}`,
    info.withdraw?.status ?? "",
  );
}

export function addStatementEndpoint(app: RestApp, server: Server): void {
  app.get("/api/v1/reports", (c) => {
    const { token, account_id = "" } = c.req.query();
    const account = server.state.accounts.get(account_id);
    const transactions = findTransactionsByStatementToken(server, account, token);
    // An unknown account and a token that doesn't fit get the same error.
    if (!account || !transactions) {
      throw new RestError(RestErrorCode.TokenNotFound);
    }
    // The empty row leaves a gap between the title and the column heads.
    const file = createPdf([
      row(`Tovrin Wallet: statement of @${account.profile.user_id}`),
      [],
      row("Time (UTC)", "Kind", "Out", "In", "Status"),
      ...transactions.map(transactionRow),
    ]);
    return c.body(file, 200, {
      "content-type": "application/pdf",
      "content-disposition": 'attachment; filename="statement.pdf"',
    });
  });
}
