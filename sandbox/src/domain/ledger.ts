/*
 * Books money movements and keeps wallet totals, history and connected devices in step. `record`
 * checks the funds, builds the transaction, changes the totals, adds it to the history and then
 * sends the new balances. `deposit` prepares an entry without a source wallet, passes it to
 * `record` and then notifies the user.
 */
import type { DecimalText, FrontField, FrontInfo, Transaction, TransactionType, Wallet } from "api";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { ApiError } from "./ApiError";
import { createUniqueTimestamp } from "./accounts";
import { generateAddress, generateTransactionHash } from "./addresses";
import { sendWalletEvent } from "./events";
import { getHistory } from "./history";
import { add, decimal, subtract } from "./money";
import { notifyUser } from "./notificationFeed";
import { findWallet } from "./wallets";

const SHOWN_FIELDS: Record<TransactionType, FrontField[]> = {
  incoming: ["network", "fromAddress", "toAddress", "txId"],
  withdraw: ["toAddress", "network", "txId", "minerFee", "walletFee", "comment"],
  exchange: ["fromCurrency", "toCurrency", "rate"],
  rollback: ["comment"],
  refund: ["comment"],
  referral_incoming: ["comment"],
  promo_incoming: ["comment"],
};
const COMMENTS: Partial<Record<TransactionType, string>> = {
  rollback: "The withdrawal failed",
  refund: "Refund",
  referral_incoming: "Reward for an invited friend",
  promo_incoming: "Promotion",
};

type NewTransaction = Pick<
  Transaction,
  "type" | "from_wallet_id" | "from_currency" | "from_amount" | "to_wallet_id" | "to_currency" | "to_amount"
> &
  Partial<Pick<Transaction, "id" | "info" | "comment">> & { front_info?: FrontInfo };

/** Moves the money and records the transaction, so that the balances always match the history. */
export function record(server: Server, account: AccountState, entry: NewTransaction): Transaction {
  const from = findWallet(account, entry.from_wallet_id);
  const to = findWallet(account, entry.to_wallet_id);
  // This must run before anything changes, so that a refused entry leaves no trace. Spending the
  // whole balance is allowed: with a total of 5, an amount of 5 passes and 5.01 throws.
  if (from && decimal(entry.from_amount).isGreaterThan(from.total)) {
    throw new ApiError("WalletInsufficientFunds");
  }
  // The order of the spreads matters. An `id` or `info` in the entry replaces the default above
  // it, while `front_info` comes after the entry, so that the caller's fields are merged with the
  // defaults instead of replacing them all.
  const transaction: Transaction = {
    id: server.random.id(),
    created_at: createUniqueTimestamp(server, account),
    info: {},
    ...entry,
    front_info: {
      frontType: entry.type,
      fromCurrency: entry.from_currency,
      toCurrency: entry.to_currency,
      currency: entry.from_currency,
      showFields: SHOWN_FIELDS[entry.type],
      ...entry.front_info,
    },
  };
  if (from) {
    from.total = subtract(from.total, entry.from_amount);
  }
  // Reads the total only now, after the subtraction, so the result is also right if both sides are
  // the same wallet.
  if (to) {
    to.total = add(to.total, entry.to_amount);
  }
  // Don't push to `account.transactions` directly. `add` does that and also updates the id index
  // and the cached filter results, which would otherwise miss this transaction.
  getHistory(account).add(transaction);
  for (const wallet of [from, to]) {
    if (wallet) {
      sendWalletEvent(server, account, "wallet_balance_update", wallet);
    }
  }
  return transaction;
}

/** Adds money that comes from outside the account. */
export function deposit(
  server: Server,
  account: AccountState,
  wallet: Wallet,
  amount: DecimalText,
  type: TransactionType = "incoming",
  frontInfo?: FrontInfo,
): Transaction {
  const { currency } = wallet;
  // Uses the last address in the list. For a wallet without addresses, the network and both
  // address fields stay undefined.
  const address = wallet.addresses.at(-1);
  const comment = COMMENTS[type];
  const chainInfo: FrontInfo = {
    network: address?.network,
    txId: generateTransactionHash(server.random),
    fromAddress: address && generateAddress(server.random, address.network, address.type),
    toAddress: address?.address,
  };
  // Both amounts are equal, so no fee is taken. Only incoming transactions get the chain details,
  // and other types get their fixed comment. `frontInfo` comes last, so the caller can override
  // either.
  const transaction = record(server, account, {
    type,
    from_wallet_id: null,
    from_currency: currency,
    from_amount: amount,
    to_wallet_id: wallet.id,
    to_currency: currency,
    to_amount: amount,
    front_info: { ...(type === "incoming" ? chainInfo : { comment }), ...frontInfo },
  });
  if (type !== "rollback") {
    notifyUser(server, account, "wallet_deposit", { amount, currency, transaction: transaction.id });
  }
  return transaction;
}
