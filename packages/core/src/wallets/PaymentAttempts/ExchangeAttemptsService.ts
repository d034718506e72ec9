import { CommonErrorCode, type Empty, type Id, type JsonRpcParams, type TwoFaProof } from "api";
import {
  type Either,
  formatCryptoValue,
  GENERAL_JSON_RPC_ERROR,
  getErrorCode,
  success,
  toFiniteBigNumber,
  toISODateString,
} from "common";
import { type Route, RouteKind, type RouteParams } from "../../navigation/routeModel";
import { type Outcome, type PaymentAttempt, PaymentProgress, readPaymentOutcome } from "./PaymentAttempt";
import { PaymentAttempts } from "./PaymentAttempts";

export type ExchangeQuote = RouteParams<"PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE">;

interface SentQuote extends ExchangeQuote {
  /** The id of the newest exchange in the wallet's history just before this one was sent. `null` if there was none. */
  latestExchange?: Id | null;
}

/** Milliseconds. Slightly longer than the minute after which the server rejects a quote. */
const QUOTE_LIFE = 65_000;
/**
 * Milliseconds. A search by date starts this long before the time of the quote, in case the phone's clock is ahead of
 * the server's.
 */
const LEEWAY = 60_000;
/** To find an exchange whose answer was lost, the app searches this many of the newest exchanges. */
const SEARCHED_EXCHANGES = 100;

/** Sends exchanges. Each of them is identified by the token of its quote. */
export class ExchangeAttemptsService extends PaymentAttempts<SentQuote> {
  constructor(root: ConstructorParameters<typeof PaymentAttempts>[0]) {
    super(root, "openExchanges", {
      made: "screenTitle.exchangeSuccess",
      failed: "exchangeCrypto.error",
    });
  }

  /**
   * Remembers the latest exchange in the history. If the answer to the new exchange is lost, the app then knows which
   * entries are newer. Only exchanges with a one-time code need this, because the history is the only way to find out
   * whether they were made.
   */
  protected override async _prepare(quote: SentQuote, proof?: TwoFaProof): Promise<Either<SentQuote>> {
    if (!proof) {
      return success(quote);
    }
    const answer = await this._getExchanges(quote, { limit: 1 });
    return answer.success ? success({ ...quote, latestExchange: answer.right.items[0]?.id ?? null }) : answer;
  }

  protected override _getId({ token }: ExchangeQuote): string {
    return token;
  }

  protected override _call({ token }: ExchangeQuote, proof?: TwoFaProof): Promise<Either<Empty>> {
    return this.root.tovrinWalletJsonRpcClient.call("wallets.transactions.exchange", { token, ...proof });
  }

  /**
   * Finds out whether the exchange was made.
   *
   * - Until the quote expires, only the history can confirm this. If the exchange isn't there, the outcome is still
   *   unknown, because a delayed request may still reach the server.
   * - After that, the app sends the quote again. The server no longer makes the exchange, but answers whether it was
   *   made earlier.
   * - If the exchange needs a one-time code, the server rejects this second request. The history then has the final
   *   answer.
   */
  protected override async _fetchOutcome({
    payment: quote,
  }: PaymentAttempt<SentQuote>): Promise<Outcome | undefined> {
    if (this.root.time.now() < quote.date + QUOTE_LIFE) {
      const outcome = quote.latestExchange === undefined ? undefined : await this._findInHistory(quote);
      return outcome?.progress === PaymentProgress.Made ? outcome : undefined;
    }
    const answer = await this._call(quote);
    return !answer.success && getErrorCode(answer.left) === CommonErrorCode.TwoFaIncorrect
      ? this._findInHistory(quote)
      : readPaymentOutcome(answer);
  }

  protected override _showsOutcome({ payment, progress }: PaymentAttempt<SentQuote>, route: Route): boolean {
    switch (route.kind) {
      case RouteKind.PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE:
      case RouteKind.PROMPT_OTP_TO_EXCHANGE_ROUTE:
        return route.params.token === payment.token;
      case RouteKind.PROMPT_EXCHANGE_RECEIPT_ROUTE:
        return progress === PaymentProgress.Made;
      default:
        return false;
    }
  }

  protected override _describe({ valueFrom, currencyFrom, valueTo, currencyTo }: ExchangeQuote): string {
    return `${formatCryptoValue(valueFrom)} ${currencyFrom} → ${formatCryptoValue(valueTo)} ${currencyTo}`;
  }

  /** Looks for the exchange in the history, to find out whether it was made. */
  private async _findInHistory(quote: SentQuote): Promise<Outcome | undefined> {
    const { latestExchange } = quote;
    const answer = await this._getExchanges(
      quote,
      // Only search by date if the latest exchange is unknown, because the phone's clock may be minutes ahead.
      latestExchange === undefined
        ? { date_from: toISODateString(quote.date - LEEWAY) }
        : { limit: SEARCHED_EXCHANGES },
    );
    if (!answer.success) {
      return undefined;
    }
    const { items } = answer.right;
    const known = items.findIndex(({ id }) => id === latestExchange);
    const isMade = items
      .slice(0, known < 0 ? undefined : known)
      .some(
        ({ from_amount, to_amount, to_currency }) =>
          to_currency === quote.currencyTo &&
          toFiniteBigNumber(from_amount)?.eq(quote.valueFrom) &&
          toFiniteBigNumber(to_amount)?.eq(quote.valueTo),
      );
    return isMade
      ? { progress: PaymentProgress.Made }
      : {
          progress: PaymentProgress.Refused,
          refusal: { kind: GENERAL_JSON_RPC_ERROR, body: { code: CommonErrorCode.ExchangeTokenExpired } },
        };
  }

  /** Returns the newest exchanges first. */
  private _getExchanges({ walletIdFrom }: ExchangeQuote, period: JsonRpcParams<"wallets.transactions">) {
    return this.root.tovrinWalletJsonRpcClient.call("wallets.transactions", {
      wallets_ids: [walletIdFrom],
      types: ["exchange"],
      direction: "from",
      ...period,
    });
  }
}
