import { CommonErrorCode, type Empty, type TwoFaProof } from "api";
import {
  type Either,
  formatCryptoValue,
  GENERAL_JSON_RPC_ERROR,
  getErrorCode,
  readNumeric,
  toISODateString,
} from "common";
import { type Route, RouteKind, type RouteParams } from "../../navigation";
import { type Attempt, type Fate, PaymentAttempts, PaymentProgress } from "./PaymentAttempts";

export type ExchangeQuote = RouteParams<"PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE">;

/** The server exchanges no quote that is older than a minute. */
const QUOTE_LIFE = 65_000;
/** How far the clocks of those who use one-time codes may be apart. */
const LEEWAY = 60_000;

/** The exchanges, by the tokens of their quotes. */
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

  protected override _call({ token }: ExchangeQuote, proof?: TwoFaProof): Promise<Either<Empty>> {
    return this.root.tovrinWalletJsonRpcClient.call("wallets.transactions.exchange", { token, ...proof });
  }

  protected override _getEnd({ payment }: Attempt<ExchangeQuote>): number {
    return payment.date + QUOTE_LIFE;
  }

  /** Sent again after its time a quote moves nothing, and the server tells whether it was exchanged before. */
  protected override async _learnFate(quote: ExchangeQuote, isOver: boolean): Promise<Fate | undefined> {
    if (!isOver) {
      return undefined;
    }
    const answer = await this._call(quote);
    return !answer.success && getErrorCode(answer.left) === CommonErrorCode.TwoFaIncorrect
      ? this._findInHistory(quote)
      : this._judge(answer);
  }

  protected override _isOnShow({ payment, progress }: Attempt<ExchangeQuote>, route: Route): boolean {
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

  /** Without a code the server doesn't look at the quote. */
  private async _findInHistory(quote: ExchangeQuote): Promise<Fate | undefined> {
    const answer = await this.root.tovrinWalletJsonRpcClient.call("wallets.transactions", {
      wallets_ids: [quote.walletIdFrom],
      types: ["exchange"],
      direction: "from",
      date_from: toISODateString(quote.date - LEEWAY),
    });
    if (!answer.success) {
      return undefined;
    }
    const isMade = answer.right.items.some(
      ({ from_amount, to_amount, to_currency }) =>
        to_currency === quote.currencyTo &&
        readNumeric(from_amount)?.eq(quote.valueFrom) &&
        readNumeric(to_amount)?.eq(quote.valueTo),
    );
    return isMade
      ? { progress: PaymentProgress.Made }
      : {
          progress: PaymentProgress.Refused,
          refusal: { kind: GENERAL_JSON_RPC_ERROR, body: { code: CommonErrorCode.ExchangeTokenExpired } },
        };
  }
}
