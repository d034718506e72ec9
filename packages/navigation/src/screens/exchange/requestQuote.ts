import { type Either, success, TIMEOUT_ERROR } from "common";
import { createJsonRpcTimeoutErrorMessage, type ExchangeQuote, type Root } from "core";

/**
 * The exchange for which to request a quote. `value` is the amount that the user has typed for one of the two sides.
 */
export interface QuoteRequest
  extends Pick<
    ExchangeQuote,
    "walletIdFrom" | "walletIdTo" | "currencyFrom" | "currencyTo" | "isTargetValueLastChanged"
  > {
  readonly value: string;
}

const METHOD = "wallets.transactions.exchange_token.create";

/** Requests a quote, which is valid for a minute. The quote contains the amounts of both sides. */
export async function requestQuote(
  root: Pick<Root, "sentryLog" | "time" | "tovrinWalletJsonRpcClient">,
  { value, ...request }: QuoteRequest,
): Promise<Either<ExchangeQuote>> {
  const params = {
    from_wallet_id: request.walletIdFrom,
    to_wallet_id: request.walletIdTo,
    from_currency: request.currencyFrom,
    to_currency: request.currencyTo,
    ...(request.isTargetValueLastChanged ? { to_amount: value } : { from_amount: value }),
  };
  const answer = await root.tovrinWalletJsonRpcClient.call(METHOD, params);
  if (!answer.success) {
    if (answer.left.kind === TIMEOUT_ERROR) {
      root.sentryLog.write(createJsonRpcTimeoutErrorMessage(`[${METHOD}]`, params));
    }
    return answer;
  }
  return success({
    ...request,
    token: answer.right.token,
    valueFrom: answer.right.from_amount,
    valueTo: answer.right.to_amount,
    exchangeRate: answer.right.rate,
    date: root.time.now(),
  });
}
