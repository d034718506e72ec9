/*
 * Carries a withdrawal from its confirmation through timed statuses to its end. `startWithdrawal`
 * records the transaction and plans a first step. When a step is due, `setWithdrawalStatus` turns
 * "confirmed" into "pending" and plans the next step, which turns "pending" into "completed". The
 * steps live in `account.withdrawalSteps`, and a timer acts only while its step is still in that
 * list, so removing a step cancels it. At the end the coins go to a wallet on this server if one
 * has the address, while an outcome other than completion pays the money back.
 */
import type { Transaction } from "api";
import type { WithdrawalOutcome } from "../control";
import type { Server } from "../Server";
import type { AccountState, UnconfirmedWithdrawal } from "../state";
import { ApiError } from "./ApiError";
import { generateTransactionHash } from "./addresses";
import { sendEvent } from "./events";
import { getHistory } from "./history";
import { deposit, record } from "./ledger";
import { requireWithinLimits } from "./limits";
import { add, isLargerAmount } from "./money";
import { notifyUser } from "./notificationFeed";
import { findWalletAndAccount, getWallet, hasAddress } from "./wallets";

type Step = AccountState["withdrawalSteps"][number];

/** Throws if the wallet's balance or limits don't allow this withdrawal. */
export function requireAllowedWithdrawal(
  server: Server,
  account: AccountState,
  { walletId, amount, fee }: Pick<UnconfirmedWithdrawal, "walletId" | "amount" | "fee">,
): void {
  const wallet = getWallet(account, walletId);
  // The fee counts towards the balance but not towards the limits below. An amount of 0.9 with a
  // fee of 0.1 still passes with a total of 1, because only a larger sum is refused.
  if (isLargerAmount(add(amount, fee), wallet.total)) {
    throw new ApiError("WalletInsufficientFunds");
  }
  requireWithinLimits(server, account, wallet, amount);
}

export function getUnconfirmedWithdrawals(server: Server, account: AccountState): UnconfirmedWithdrawal[] {
  const oldest = server.time.now() - server.numbers.unconfirmedWithdrawalLife;
  // The comparison is strict, so a request that is exactly as old as the allowed life is left out.
  // Expired requests stay in the account's list and just aren't returned.
  return account.unconfirmedWithdrawals.filter(({ createdAt }) => createdAt > oldest);
}

/**
 * Finds the wallet on this server that receives the coins, and its account. Returns `undefined` if no wallet has the
 * address, or if the wallet has another currency.
 */
function findReceiver(server: Server, transaction: Transaction) {
  const { toAddress = "" } = transaction.front_info;
  const owner = findWalletAndAccount(server, (wallet) => hasAddress(wallet, toAddress));
  // Without an owner the left side is `undefined`, which doesn't equal a currency code, so that
  // case ends in `undefined` too.
  return owner?.wallet.currency === transaction.from_currency ? owner : undefined;
}

/** Takes the money out of the wallet and starts the transfer. */
export function startWithdrawal(
  server: Server,
  account: AccountState,
  withdrawal: UnconfirmedWithdrawal,
): void {
  const { id, walletId, amount, fee, address, network, isFree, comment } = withdrawal;
  // Must come before any change: a refused withdrawal then stays in the unconfirmed list, and
  // nothing is recorded.
  requireAllowedWithdrawal(server, account, withdrawal);
  const { currency } = getWallet(account, walletId);
  // Compares objects, not ids, so the caller must pass the very object from the account's list. A
  // copy would leave the original waiting there.
  account.unconfirmedWithdrawals = account.unconfirmedWithdrawals.filter((other) => other !== withdrawal);
  // `from_amount` includes the fee and `to_amount` doesn't: an amount of 1 with a fee of 0.1 gives
  // 1.1 and 1. A rollback later returns the first, and a delivery pays the second.
  const transaction = record(server, account, {
    id,
    type: "withdraw",
    info: { withdraw: { status: "confirmed" } },
    comment,
    from_wallet_id: walletId,
    from_currency: currency,
    from_amount: add(amount, fee),
    to_wallet_id: null,
    to_currency: currency,
    to_amount: amount,
    front_info: { network, toAddress: address, minerFee: fee, walletFee: "0", comment },
  });
  // This only labels the transaction. The receiver is looked up again on completion, and gets the
  // coins then.
  if (findReceiver(server, transaction)) {
    transaction.front_info.service = "internal";
  }
  notifyUser(server, account, "withdrawal_request", { amount, currency, address, transaction: id });
  const { withdrawalUntilPending, freeWithdrawalUntilPending } = server.numbers;
  planStep(server, account, transaction, isFree ? freeWithdrawalUntilPending : withdrawalUntilPending);
}

function planStep(server: Server, account: AccountState, { id }: Transaction, wait: number): void {
  const step = { transactionId: id, at: server.time.now() + wait };
  // The step is stored as well as scheduled, because a timer alone would be lost in a restart.
  account.withdrawalSteps.push(step);
  scheduleStep(server, account, step);
}

function scheduleStep(server: Server, account: AccountState, step: Step): void {
  server.time.schedule(step.at, () => {
    const transaction = getHistory(account).get(step.transactionId);
    // The step may have been removed since it was scheduled, for example when the status was set
    // in another way. `includes` compares objects, so the timer of a removed step does nothing
    // even if the transaction has a newer step.
    if (transaction && account.withdrawalSteps.includes(step)) {
      const isConfirmed = transaction.info.withdraw?.status === "confirmed";
      setWithdrawalStatus(server, account, transaction, isConfirmed ? "pending" : "completed");
      server.save();
    }
  });
}

/** Schedules the account's `withdrawalSteps` again after a restart. */
export function resumeWithdrawals(server: Server, account: AccountState): void {
  for (const step of account.withdrawalSteps) {
    // Each step keeps its original time, so a restart doesn't begin the wait anew.
    scheduleStep(server, account, step);
  }
}

/** Moves a withdrawal that is in progress to its next or final status. */
export function setWithdrawalStatus(
  server: Server,
  account: AccountState,
  transaction: Transaction,
  status: WithdrawalOutcome,
): void {
  const { front_info, from_amount, from_wallet_id, to_amount, from_currency: currency } = transaction;
  // Cancels the steps still planned for this transaction. This must precede `planStep` below, or
  // the new step would be removed as well.
  account.withdrawalSteps = account.withdrawalSteps.filter(
    ({ transactionId }) => transactionId !== transaction.id,
  );
  transaction.info = { withdraw: { status } };
  if (status === "pending" || status === "completed") {
    // Keeps the hash that was made for "pending", so it doesn't change on completion. A withdrawal
    // that skips "pending" gets its hash here.
    front_info.txId ??= generateTransactionHash(server.random);
  }
  if (status === "pending") {
    planStep(server, account, transaction, server.numbers.withdrawalUntilCompleted);
    return;
  }

  if (status === "completed") {
    const receiver = findReceiver(server, transaction);
    if (receiver) {
      const sender = account.wallets.find(({ id }) => id === from_wallet_id)?.addresses[0];
      const { network, txId, toAddress, service } = front_info;
      const details = { network, txId, toAddress, service, fromAddress: sender?.address };
      deposit(server, receiver.account, receiver.wallet, to_amount, "incoming", details);
    }
    const address = front_info.toAddress ?? "";
    notifyUser(server, account, "withdrawal_completed", {
      amount: to_amount,
      currency,
      address,
      transaction: transaction.id,
    });
  } else if (from_wallet_id !== null) {
    // Returns the amount with the fee, since both were taken from the wallet at the start.
    deposit(server, account, getWallet(account, from_wallet_id), from_amount, "rollback");
  }
  sendEvent(server, account, { type: "withdrawal_complete", data: transaction });
}
