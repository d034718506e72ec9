import { CommonErrorCode, type Empty, type Transaction, type TwoFaProof } from "api";
import {
  type Either,
  type ErrorObject,
  formatCryptoValue,
  GENERAL_JSON_RPC_ERROR,
  success,
  toFiniteBigNumber,
} from "common";
import { type Route, RouteKind, type RouteParams } from "../../navigation/routeModel";
import { type Outcome, type PaymentAttempt, PaymentProgress } from "./PaymentAttempt";
import { PaymentAttempts } from "./PaymentAttempts";

export type ExchangeQuote = RouteParams<"PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE">;

/** Milliseconds. Slightly longer than the minute after which the server rejects a quote. */
const QUOTE_LIFE = 65_000;
/** To find an exchange whose answer was lost, the app searches this many of the wallet's newest ones. */
const SEARCHED_EXCHANGES = 20;

/** Sends exchanges. Each of them is identified by the token of its quote. */
export class ExchangeAttemptsService extends PaymentAttempts<ExchangeQuote> {
  constructor(root: ConstructorParameters<typeof PaymentAttempts>[0]) {
    super(root, "openExchanges", {
      made: "screenTitle.exchangeSuccess",
      failed: "exchangeCrypto.error",
    });
  }

  protected override _getId({ token }: ExchangeQuote): string {
    return token;
  }

  /** Also blocks the exchange whose outcome is unknown, because the server might make it twice. */
  protected override _getBlockingError(id?: string): ErrorObject | undefined {
    const isUnanswered = id !== undefined && this.getProgress(id) === PaymentProgress.Unanswered;
    return super._getBlockingError(isUnanswered ? undefined : id);
  }

  protected override _call({ token }: ExchangeQuote, proof?: TwoFaProof): Promise<Either<Empty>> {
    return this.root.tovrinWalletJsonRpcClient.call("wallets.transactions.exchange", { token, ...proof });
  }

  protected override async _findSimilar(quote: ExchangeQuote): Promise<Either<readonly Transaction[]>> {
    const newest = await this.root.tovrinWalletJsonRpcClient.call("wallets.transactions", {
      wallets_ids: [quote.walletIdFrom],
      types: ["exchange"],
      limit: SEARCHED_EXCHANGES,
    });
    const isSimilar = ({ from_amount, from_wallet_id, to_amount, to_currency }: Transaction) =>
      from_wallet_id === quote.walletIdFrom &&
      to_currency === quote.currencyTo &&
      // The server may deduct a fee from one of the amounts.
      (toFiniteBigNumber(from_amount)?.eq(quote.valueFrom) ||
        toFiniteBigNumber(to_amount)?.eq(quote.valueTo));
    return newest.success ? success(newest.right.items.filter(isSimilar)) : newest;
  }

  /** The outcome is unknown until the quote expires, because a delayed request may still reach the server. */
  protected override _getOutcomeOfMissing({ payment }: PaymentAttempt<ExchangeQuote>): Outcome | undefined {
    const isOver = this.root.time.now() >= payment.date + QUOTE_LIFE;
    const error = { kind: GENERAL_JSON_RPC_ERROR, body: { code: CommonErrorCode.ExchangeTokenExpired } };
    return isOver ? { progress: PaymentProgress.Refused, error } : undefined;
  }

  protected override _showsOutcome(
    { payment, progress }: PaymentAttempt<ExchangeQuote>,
    route: Route,
  ): boolean {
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
}
