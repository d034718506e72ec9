/*
 * Creates, describes and validates addresses, and builds links to the payment page. The handlers
 * take wallets from the signed-in account and networks from the server's currency settings, and
 * refuse what doesn't fit before changing anything. The limits for payments are fixed in dollars
 * and converted at the current rate, so they can differ from one request to the next.
 */
import type { CryptoCurrency } from "api";
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { isValidAddress } from "../domain/addresses";
import { decimal, isLargerAmount, roundDown, roundUp } from "../domain/money";
import { findRate } from "../domain/rates";
import { addAddress, findWithdrawalNetwork, getCurrency, getWallet, hasAddress } from "../domain/wallets";
import type { Server } from "../Server";
import type { Methods } from "./Method";
import { amount, text } from "./schemas";

const MIN_PAYMENT_IN_USD = 20;
const MAX_PAYMENT_IN_USD = 10_000;

/**
 * The rate is the number of coins for one dollar. With a rate of 0.000015625 and 4 decimals, 20
 * dollars are 0.0003125 coins and give a minimum of 0.0004, and 10,000 dollars are 0.15625 coins
 * and give a maximum of 0.1562. Rounding inwards keeps both limits within the range in dollars.
 */
function paymentLimits(server: Server, { code, decimals = 0 }: CryptoCurrency) {
  const rate = findRate(server, "USD", code);
  if (rate === undefined) {
    throw new ApiError("DepositSettingsNotFound");
  }
  return {
    min_coin: roundUp(decimal(MIN_PAYMENT_IN_USD).times(rate), decimals),
    max_coin: roundDown(decimal(MAX_PAYMENT_IN_USD).times(rate), decimals),
  };
}

export const addressMethods: Methods<
  | "wallets.addresses.create"
  | "wallets.addresses.update"
  | "wallets.addresses.validate"
  | "wallets.deposit.create_link"
> = {
  "wallets.addresses.create": {
    params: v.object({ wallet_id: text, network: text, type: v.optional(text) }),
    handle({ server, account }, { wallet_id, network, type }) {
      const wallet = getWallet(account, wallet_id);
      const { options } = getCurrency(server, wallet.currency);
      // The network is checked before `incoming`, so a wrong network is reported as such even
      // while the currency can't be received at all.
      const entry = options.currencies_in.find((candidate) => candidate.network === network);
      if (!entry) {
        throw new ApiError("InvalidParams", `network: ${wallet.currency} can't be received on ${network}`);
      }
      if (!options.incoming) {
        throw new ApiError("CurrencyActionUnavailable");
      }
      addAddress(server, account, wallet, entry, type);
      return { wallet };
    },
  },

  "wallets.addresses.update": {
    params: v.object({ wallet_id: text, address: text, description: text }),
    handle({ account }, { wallet_id, address, description }) {
      const wallet = getWallet(account, wallet_id);
      const entry = wallet.addresses.find((candidate) => candidate.address === address);
      if (!entry) {
        throw new ApiError("InvalidParams", "Not an address of this wallet");
      }
      // Changes the entry inside the wallet, so the returned wallet already has the new
      // description.
      entry.description = description;
      return { wallet };
    },
  },

  "wallets.addresses.validate": {
    params: v.object({ address: text, currency: text, network: v.optional(text) }),
    handle({ server }, { address, currency, network }) {
      // A currency or network without withdrawals is an error, while a malformed address is a
      // normal answer with `is_valid: false`.
      if (!findWithdrawalNetwork(server, currency, network)) {
        throw new ApiError("CurrencyActionUnavailable");
      }
      return { is_valid: isValidAddress(address, network) };
    },
  },

  "wallets.deposit.create_link": {
    params: v.object({
      currency: text,
      provider: v.literal("moonpay"),
      address: text,
      network: text,
      amount: v.optional(amount),
    }),
    handle({ server, connection, account }, { currency, address, network, amount: wanted }) {
      // `currency` is compared with the entries for each network, not with the `code` of the
      // cryptocurrency. The cryptocurrency found this way supplies the `deposit_is_active` setting
      // and the limits.
      const crypto = server.config.cryptoCurrencies.find(({ options }) =>
        options.currencies_in.some((entry) => entry.currency === currency && entry.network === network),
      );
      if (!crypto || !account.wallets.some((wallet) => hasAddress(wallet, address))) {
        throw new ApiError("InvalidParams", "Not an address of this account");
      }
      if (!crypto.options.deposit_is_active) {
        throw new ApiError("DepositInactive");
      }
      const limits = paymentLimits(server, crypto);
      // Amounts equal to a limit are accepted. The error carries both limits, so the app can show
      // them.
      if (
        wanted !== undefined &&
        (isLargerAmount(limits.min_coin, wanted) || isLargerAmount(wanted, limits.max_coin))
      ) {
        throw new ApiError("InvalidDepositAmount", "The amount is outside the limits", limits);
      }
      // Without an amount the spread adds nothing. A plain `amount: wanted` would put the text
      // "undefined" into the link.
      const query = new URLSearchParams({ currency, address, ...(wanted && { amount: wanted }) });
      return { link: `${connection.baseUrl}dev/v1/pay?${query}` };
    },
  },
};
