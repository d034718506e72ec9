/*
 * Handles withdrawals in two steps. Creating one checks the order and stores it with the account's
 * unconfirmed withdrawals, and the client gets its id. Confirming looks that id up and hands the
 * stored order to `startWithdrawal`. The fee estimate and the fee check of a new order read the
 * same configured list, so a fee taken from a current estimate isn't refused as too low.
 */
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { hasTwoFa } from "../domain/accounts";
import { isValidAddress } from "../domain/addresses";
import { getHistory } from "../domain/history";
import { decimal, isLargerAmount } from "../domain/money";
import { findWithdrawalNetwork, getCurrency, getWallet, hasAddress } from "../domain/wallets";
import { getUnconfirmedWithdrawals, requireAllowedWithdrawal, startWithdrawal } from "../domain/withdrawals";
import type { Server } from "../Server";
import type { Methods } from "./Method";
import { amount, text } from "./schemas";

/**
 * Gives an empty list if nothing is configured for this pair of currency and network.
 */
function feesOf(server: Server, currency: string, network: string): string[] {
  return (
    server.config.fees.find((entry) => entry.currency === currency && entry.network === network)?.fees ?? []
  );
}

export const withdrawalMethods: Methods<
  "wallets.withdrawals.estimated_fee" | "wallets.withdrawals.create" | "wallets.withdrawals.confirm"
> = {
  "wallets.withdrawals.estimated_fee": {
    params: v.object({
      currency: text,
      network: text,
      options: v.object({ address_to: v.nullable(text), amount: v.nullable(text) }),
    }),
    handle({ server }, { currency, network }) {
      const entry = findWithdrawalNetwork(server, currency, network);
      if (!entry) {
        throw new ApiError("InvalidParams", `${currency} can't be sent on ${network}`);
      }
      return { fees: feesOf(server, entry.currency, network).map((fee) => ({ fee })) };
    },
  },

  "wallets.withdrawals.create": {
    params: v.object({
      wallet_id: text,
      amount,
      address: text,
      network: text,
      currency: text,
      batch: v.boolean(),
      fee: v.optional(amount),
      comment: v.optional(text),
    }),
    handle({ server, account }, params) {
      const { wallet_id, amount: sent, address, network, currency, batch, comment } = params;
      const wallet = getWallet(account, wallet_id);
      const { decimals = 0, options } = getCurrency(server, wallet.currency);
      // A currency without `decimals` takes whole numbers only. With 8 decimals, 0.00005 passes
      // and 0.000050001, which has nine, is refused.
      const hasTooManyDigits = (value: string) => (decimal(value).decimalPlaces() ?? 0) > decimals;
      if (sent === "0" || hasTooManyDigits(sent) || hasTooManyDigits(params.fee ?? "0")) {
        throw new ApiError("InvalidParams", `amount and fee: ${wallet.currency} has ${decimals} decimals`);
      }
      // The order of the checks from here on decides which error a client sees if several apply.
      // Missing 2FA is reported before a suspension, for example.
      if (!hasTwoFa(account)) {
        throw new ApiError("TwoFaRequired");
      }
      if (account.flags.is_suspended) {
        throw new ApiError("WalletTransactionBlocked");
      }
      const entry = options.currencies_out.find(
        (candidate) => candidate.currency === currency && candidate.network === network,
      );
      if (!options.withdraw || !entry) {
        throw new ApiError("CurrencyActionUnavailable");
      }
      if (!isValidAddress(address, network) || hasAddress(wallet, address)) {
        throw new ApiError("InvalidAddress");
      }
      // An amount equal to the minimum is allowed.
      if (isLargerAmount(options.min_withdrawal_amount, sent)) {
        throw new ApiError("AmountTooSmall", "The amount is below the minimum for withdrawals", {
          min_from_amount: options.min_withdrawal_amount,
        });
      }
      // A batch withdrawal pays no fee, so a fee sent along with it is ignored.
      const fee = batch ? "0" : (params.fee ?? "0");
      // Takes the first configured fee as the lowest, so the configuration must list the lowest
      // fee first. Without configured fees, any fee is enough.
      const [lowestFee = "0"] = feesOf(server, currency, network);
      const freeFrom = options.min_free_withdrawal_amount;
      // Batch withdrawals are free from `freeFrom` upwards, and never if it is null. A smaller
      // batch goes through the fee check with a fee of 0: if the lowest fee is 0.00002, it fails
      // with `new_fee` 0.00002 and `old_fee` 0.
      const isFree = batch && freeFrom !== null && !isLargerAmount(freeFrom, sent);
      if (!isFree && isLargerAmount(lowestFee, fee)) {
        throw new ApiError("EstimatedFeeChanged", "The fee has risen", { new_fee: lowestFee, old_fee: fee });
      }
      const withdrawal = { walletId: wallet_id, amount: sent, fee };
      // Throws if the withdrawal isn't allowed, so it must run before the order is stored.
      requireAllowedWithdrawal(server, account, withdrawal);

      const id = server.random.id();
      account.unconfirmedWithdrawals = [
        ...getUnconfirmedWithdrawals(server, account),
        { ...withdrawal, id, address, network, isFree: batch, comment, createdAt: server.time.now() },
      ];
      return { id };
    },
  },

  "wallets.withdrawals.confirm": {
    params: v.object({ withdrawal_id: text }),
    // The history is checked first, so repeating a confirmation succeeds even if the account has
    // been suspended since, and doesn't start the withdrawal again.
    handle({ server, account }, { withdrawal_id }) {
      if (getHistory(account).get(String(withdrawal_id))?.type === "withdraw") {
        // The app may confirm the withdrawal again, because the answer to the first confirmation can get lost.
        return {};
      }
      const withdrawal = getUnconfirmedWithdrawals(server, account).find(({ id }) => id === withdrawal_id);
      if (!withdrawal) {
        throw new ApiError("InvalidParams", `Unknown withdrawal ${withdrawal_id}`);
      }
      // Checked again, because the account can be suspended between the two steps.
      if (account.flags.is_suspended) {
        throw new ApiError("WalletTransactionBlocked");
      }
      startWithdrawal(server, account, withdrawal);
      return {};
    },
  },
};
