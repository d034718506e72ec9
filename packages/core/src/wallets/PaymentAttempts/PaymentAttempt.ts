import { CommonErrorCode, type Empty } from "api";
import { type Either, type ErrorObject, getErrorCode } from "common";
import { isOutcomeUnknown } from "../../errors/serverErrors";

export enum PaymentProgress {
  Sending,
  /** It's unknown whether the payment was made. */
  Unanswered,
  /** The server had no record of the payment when the app asked. A delayed request may still reach the server. */
  Missing,
  /** The payment wasn't made, or its money was refunded. */
  Refused,
  Made,
}

/** What happened to a payment. */
export interface Outcome {
  progress: PaymentProgress;
  /** Why the server refused the payment itself, for example because of insufficient funds. */
  refusal?: ErrorObject;
  /** Why the payment wasn't processed at all, for example because of a wrong one-time code. */
  rejection?: ErrorObject;
}

export interface PaymentAttempt<Payment> extends Outcome {
  payment: Payment;
  sentAt: number;
  /** Whether the user still has to be informed about the outcome. */
  isNews?: boolean;
}

/** Errors about the payment itself, which mean that it wasn't made. */
const REFUSALS: readonly unknown[] = [
  CommonErrorCode.InvalidParams,
  CommonErrorCode.WalletInsufficientFunds,
  CommonErrorCode.AmountTooSmall,
  CommonErrorCode.EstimatedFeeChanged,
  CommonErrorCode.InvalidAddress,
  CommonErrorCode.CurrencyActionUnavailable,
  CommonErrorCode.LimitExceeded,
  CommonErrorCode.WalletTransactionBlocked,
  CommonErrorCode.ExchangeNotAllowed,
  CommonErrorCode.ExchangeTemporarilyUnavailable,
  CommonErrorCode.ExchangeTokenExpired,
  CommonErrorCode.ExchangeTokenInvalid,
  CommonErrorCode.ExchangeRateChanged,
  CommonErrorCode.ExchangeRateNotFound,
];

/**
 * Reads the outcome of a payment from the server's answer. Returns `undefined` if the payment can be sent again, for
 * example because the one-time code was wrong. `earlier` is the outcome of the previous attempt, if there was one.
 */
export function readPaymentOutcome(answer: Either<Empty>, earlier?: Outcome): Outcome | undefined {
  if (answer.success) {
    return { progress: PaymentProgress.Made };
  }
  if (answer.left.unansweredCall === "not sent") {
    return undefined;
  }
  if (isOutcomeUnknown(answer.left)) {
    return { progress: PaymentProgress.Unanswered };
  }
  if (!REFUSALS.includes(getErrorCode(answer.left))) {
    return undefined;
  }
  // The server may refuse the payment because it has already made it.
  return earlier?.progress === PaymentProgress.Unanswered
    ? { progress: PaymentProgress.Unanswered }
    : { progress: PaymentProgress.Refused, refusal: answer.left };
}

/**
 * Whether the app has to show a message about the outcome of a payment. `showsOutcome` is `true` if the current screen
 * already shows the outcome.
 *
 * - The payment was made: yes. But a screen that opens the payment's result must call `acknowledge`, which cancels the
 *   message.
 * - The server refused the payment, or has no record of it (`Missing`): only if the current screen doesn't show this.
 * - The server had no record of the payment before, and has now refused it: no, because the user already knows that it
 *   has failed.
 * - The outcome is still unknown: not yet.
 */
export function shouldShowOutcomeMessage(
  { progress }: Outcome,
  before: Outcome,
  showsOutcome: boolean,
): boolean {
  switch (progress) {
    case PaymentProgress.Made:
      return true;
    case PaymentProgress.Missing:
    case PaymentProgress.Refused:
      return before.progress !== PaymentProgress.Missing && !showsOutcome;
    case PaymentProgress.Sending:
    case PaymentProgress.Unanswered:
      return false;
  }
}
