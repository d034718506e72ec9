/*
 * Exchanges money between two wallets in two calls. The first fixes a rate and both amounts in a
 * quote, keeps it in `account.quotes` and returns its token. The second finds the quote by that
 * token and records exactly those amounts. Rates, balances and settings can change in between, so
 * `requireRunnable` repeats the checks before any money moves. A finished quote stays in the list,
 * marked as done, so that repeating the second call doesn't pay twice.
 */
import type { DecimalText, JsonRpcParams } from "api";
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { sendWalletEvent } from "../domain/events";
import { record } from "../domain/ledger";
import { requireWithinLimits } from "../domain/limits";
import { decimal, isLargerAmount, roundDown, roundUp } from "../domain/money";
import { notifyUser } from "../domain/notificationFeed";
import { findRate } from "../domain/rates";
import { addWallet, findWallet, getCurrency, getWallet } from "../domain/wallets";
import type { Server } from "../Server";
import type { AccountState, Quote } from "../state";
import type { Methods } from "./Method";
import { amount, text } from "./schemas";

const MIN_EXCHANGE_IN_USD = 1;
/** An exchange is rejected if the rate has changed by more than this fraction since the quote. */
const RATE_TOLERANCE = 0.01;
/** How long unused quotes are kept, so that their tokens are reported as expired instead of unknown. */
const QUOTE_MEMORY = 3600 * 1000;

type QuoteRequest = JsonRpcParams<"wallets.transactions.exchange_token.create">;

function requireExchangeable(server: Server, account: AccountState, from: string, to: string): void {
  // Both currencies must allow exchanges, not just the one that is paid.
  const isOpen = [from, to].every((code) => getCurrency(server, code).options.change);
  if (!server.config.isExchangeActive || account.flags.is_suspended || !isOpen || from === to) {
    throw new ApiError("ExchangeNotAllowed");
  }
}

function getRate(server: Server, from: string, to: string): DecimalText {
  const rate = findRate(server, from, to);
  // Callers multiply and divide by the result, so a missing rate has to stop them here.
  if (rate === undefined) {
    throw new ApiError("ExchangeRateNotFound");
  }
  return rate;
}

function requireLargeEnough(
  server: Server,
  currency: string,
  given: DecimalText,
  member: "min_from_amount" | "min_to_amount",
): void {
  const { decimals = 0 } = getCurrency(server, currency);
  // The rate is the number of units for one dollar. For BTC at 64,000 dollars that is 0.000015625,
  // which becomes 0.00001563 with 8 decimals. Rounding down would let through amounts worth less
  // than the minimum.
  const smallest = roundUp(decimal(getRate(server, "USD", currency)).times(MIN_EXCHANGE_IN_USD), decimals);
  if (isLargerAmount(smallest, given)) {
    // The minimum is reported under the name of the amount that the user entered, so `member` must
    // match `currency`.
    throw new ApiError("AmountTooSmall", "The amount is below the minimum for exchanges", {
      [member]: smallest,
    });
  }
}

/** Returns the amounts in both currencies. The app requests one of them, and the other is calculated from the rate. */
function calculateAmounts(server: Server, request: QuoteRequest, rate: DecimalText) {
  const { from_currency, to_currency } = request;
  const { decimals: fromDecimals = 0 } = getCurrency(server, from_currency);
  const { decimals: toDecimals = 0 } = getCurrency(server, to_currency);
  if ("from_amount" in request) {
    // Rounded before it's used, so that the minimum and the other amount are based on what is
    // really paid.
    const fromAmount = roundDown(request.from_amount, fromDecimals);
    requireLargeEnough(server, from_currency, fromAmount, "min_from_amount");
    return { fromAmount, toAmount: roundDown(decimal(fromAmount).times(rate), toDecimals) };
  }
  const toAmount = roundDown(request.to_amount, toDecimals);
  requireLargeEnough(server, to_currency, toAmount, "min_to_amount");
  // What the user pays is rounded up, and what they receive is rounded down, so rounding never
  // works in their favour. For example, 1 unit at a rate of 3 costs 0.33333334 with 8 decimals.
  return { fromAmount: roundUp(decimal(toAmount).dividedBy(rate), fromDecimals), toAmount };
}

function requireFunds(
  server: Server,
  account: AccountState,
  walletId: string,
  fromAmount: DecimalText,
): void {
  const wallet = getWallet(account, walletId);
  // Exchanging the whole balance is allowed, since only a larger amount is refused.
  if (isLargerAmount(fromAmount, wallet.total)) {
    throw new ApiError("WalletInsufficientFunds");
  }
  requireWithinLimits(server, account, wallet, fromAmount);
}

function requireRunnable(server: Server, account: AccountState, quote: Quote): void {
  const { fromCurrency, toCurrency, fromWalletId, fromAmount, rate, createdAt } = quote;
  // Comes first, so an old quote is reported as expired even if its rate is outdated too. A quote
  // that is exactly `quoteLife` old still runs.
  if (server.time.now() - createdAt > server.numbers.quoteLife) {
    throw new ApiError("ExchangeTokenExpired");
  }
  requireExchangeable(server, account, fromCurrency, toCurrency);
  // The relative change since the quote: from 512000 to 528000 it is 0.03125, which is above the
  // tolerance. `abs` makes a change in the user's favour count as well, and a change of exactly
  // 0.01 passes.
  const shift = decimal(getRate(server, fromCurrency, toCurrency))
    .dividedBy(rate)
    .minus(1)
    .abs();
  if (shift.isGreaterThan(RATE_TOLERANCE)) {
    throw new ApiError("ExchangeRateChanged");
  }
  requireFunds(server, account, fromWalletId, fromAmount);
}

/**
 * Returns the wallet that an exchange pays into. Makes a hidden wallet visible, and creates one if the user has none in
 * this currency.
 */
function receivingWallet(server: Server, account: AccountState, { toWalletId, toCurrency }: Quote) {
  // The requested wallet takes precedence. If there is none, the account's first wallet in the
  // currency is used, even a hidden one.
  const existing =
    findWallet(account, toWalletId) ?? account.wallets.find(({ currency }) => currency === toCurrency);
  const wallet = existing ?? addWallet(server, account, toCurrency);
  if (!existing) {
    sendWalletEvent(server, account, "wallet_create", wallet);
  } else if (!wallet.is_visible) {
    wallet.is_visible = true;
    sendWalletEvent(server, account, "wallet_visibility_change", wallet);
  }
  return wallet;
}

/**
 * The members that both forms of a quote request share. Each form adds one amount and demands that
 * the other is undefined, so a request with both or neither is refused.
 */
const sides = {
  from_wallet_id: text,
  to_wallet_id: v.optional(text),
  from_currency: text,
  to_currency: text,
};

export const exchangeMethods: Methods<
  "wallets.transactions.exchange_token.create" | "wallets.transactions.exchange"
> = {
  "wallets.transactions.exchange_token.create": {
    params: v.union([
      v.object({ ...sides, from_amount: amount, to_amount: v.optional(v.undefined()) }),
      v.object({ ...sides, to_amount: amount, from_amount: v.optional(v.undefined()) }),
    ]),
    handle({ server, account }, request) {
      const { from_wallet_id, to_wallet_id, from_currency, to_currency } = request;
      const from = getWallet(account, from_wallet_id);
      const to = to_wallet_id === undefined ? undefined : getWallet(account, to_wallet_id);
      // The request names currencies as well as wallets, and the rate depends on the currencies. A
      // mismatch would apply the rate of one currency to the money of another.
      if (from.currency !== from_currency || (to && to.currency !== to_currency)) {
        throw new ApiError("InvalidParams", "A currency doesn't match its wallet");
      }
      requireExchangeable(server, account, from_currency, to_currency);
      const rate = getRate(server, from_currency, to_currency);
      const { fromAmount, toAmount } = calculateAmounts(server, request, rate);
      // Only checks the balance and reserves nothing. The money can still be spent elsewhere,
      // which is why the exchange checks again.
      requireFunds(server, account, from_wallet_id, fromAmount);

      const now = server.time.now();
      const quote: Quote = {
        token: server.random.text(32),
        fromWalletId: from_wallet_id,
        toWalletId: to_wallet_id,
        fromCurrency: from_currency,
        toCurrency: to_currency,
        fromAmount,
        toAmount,
        rate,
        createdAt: now,
        isDone: false,
      };
      // Old quotes are cleared whenever a new one is made. Finished ones are kept whatever their
      // age, because repeating their exchange must still succeed.
      const isKnown = ({ isDone, createdAt }: Quote) => isDone || now - createdAt < QUOTE_MEMORY;
      account.quotes = [...account.quotes.filter(isKnown), quote];
      return { token: quote.token, from_amount: fromAmount, to_amount: toAmount, rate };
    },
  },

  "wallets.transactions.exchange": {
    params: v.object({ token: text }),
    handle({ server, account }, { token }) {
      const quote = account.quotes.find((candidate) => candidate.token === token);
      if (!quote) {
        throw new ApiError("ExchangeTokenInvalid");
      }
      // Must come before `requireRunnable`: a repeated call succeeds even if the quote has expired
      // since, or if the money left is no longer enough.
      if (quote.isDone) {
        return {};
      }
      requireRunnable(server, account, quote);
      const { fromWalletId, fromCurrency, fromAmount, toCurrency, toAmount, rate } = quote;
      // `receivingWallet` runs while the argument is being built. The wallet therefore exists and
      // is visible, and its event is sent, before the transaction is recorded.
      const transaction = record(server, account, {
        type: "exchange",
        from_wallet_id: fromWalletId,
        from_currency: fromCurrency,
        from_amount: fromAmount,
        to_wallet_id: receivingWallet(server, account, quote).id,
        to_currency: toCurrency,
        to_amount: toAmount,
        front_info: { rate },
      });
      // Set only after the transaction is recorded, so the quote can be tried again if recording
      // throws.
      quote.isDone = true;
      notifyUser(server, account, "exchange_completed", {
        amount: fromAmount,
        currency: fromCurrency,
        toAmount,
        toCurrency,
        transaction: transaction.id,
      });
      return {};
    },
  },
};
