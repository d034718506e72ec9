import { CommonErrorCode, type Empty, type Id, type JsonRpcParams, type TwoFaProof } from "api";
import {
  type Either,
  formatCryptoValue,
  GENERAL_JSON_RPC_ERROR,
  toFiniteBigNumber,
  toISODateString,
  withTimeout,
} from "common";
import { type Route, RouteKind, type RouteParams } from "../../navigation/routeModel";
import { type Outcome, type PaymentAttempt, PaymentProgress } from "./PaymentAttempt";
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
const SEARCHED_EXCHANGES = 20;
/** Milliseconds. An exchange doesn't wait any longer for the history, because its quote expires. */
const MAX_PREPARATION = 3000;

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
   * entries are newer.
   */
  protected override async _prepare(quote: SentQuote): Promise<SentQuote> {
    const answer = await withTimeout(this._getExchanges(quote, { limit: 1 }), MAX_PREPARATION).catch(
      () => undefined,
    );
    return answer?.success ? { ...quote, latestExchange: answer.right.items[0]?.id ?? null } : quote;
  }

  protected override _getId({ token }: ExchangeQuote): string {
    return token;
  }

  protected override _call({ token }: ExchangeQuote, proof?: TwoFaProof): Promise<Either<Empty>> {
    return this.root.tovrinWalletJsonRpcClient.call("wallets.transactions.exchange", { token, ...proof });
  }

  /**
   * Looks for the exchange in the history. If it isn't there, the outcome is unknown until the quote expires, because a
   * delayed request may still reach the server.
   */
  protected override async _fetchOutcome({
    payment: quote,
  }: PaymentAttempt<SentQuote>): Promise<Outcome | undefined> {
    const outcome = await this._findInHistory(quote);
    const isOver = this.root.time.now() >= quote.date + QUOTE_LIFE;
    return isOver || outcome?.progress === PaymentProgress.Made ? outcome : undefined;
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

  private async _findInHistory(quote: SentQuote): Promise<Outcome | undefined> {
    const { latestExchange } = quote;
    const answer = await this._getExchanges(quote, {
      limit: SEARCHED_EXCHANGES,
      // Only search by date if the latest exchange is unknown, because the phone's clock may be minutes ahead.
      ...(latestExchange === undefined && { date_from: toISODateString(quote.date - LEEWAY) }),
    });
    if (!answer.success) {
      return undefined;
    }
    const { items } = answer.right;
    const known = items.findIndex(({ id }) => id === latestExchange);
    const isMade = items
      .slice(0, known < 0 ? undefined : known)
      .some(
        ({ from_amount, from_wallet_id, to_amount, to_currency }) =>
          from_wallet_id === quote.walletIdFrom &&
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
      ...period,
    });
  }
}
