import { CommonErrorCode, type Empty } from "api";
import { type Either, type ErrorObject, getErrorCode } from "common";

export enum PaymentProgress {
  Sending,
  /** It's unknown whether the payment was made. */
  Unanswered,
  /** The server didn't know the payment when the app asked about it. A delayed request may still reach the server. */
  Missing,
  /** The payment wasn't made. */
  Refused,
  Made,
}

/** What happened to a payment. */
export interface Outcome {
  progress: PaymentProgress;
  /** The server's objection to the payment itself. */
  refusal?: ErrorObject;
  /** The reason why the server didn't even look at the payment. */
  rejection?: ErrorObject;
}

export interface Attempt<Payment> extends Outcome {
  payment: Payment;
  sentAt: number;
  /** Whether the user still has to be informed. */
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

/** Errors about the user's authorization or clock. The server returns them without looking at the payment. */
const REJECTIONS: readonly unknown[] = [
  CommonErrorCode.Unauthorized,
  CommonErrorCode.InvalidToken,
  CommonErrorCode.TokenExpired,
  CommonErrorCode.TwoFaRequired,
  CommonErrorCode.TwoFaIncorrect,
  CommonErrorCode.IncorrectSystemTime,
];

/**
 * Reads the outcome of a payment from the server's answer. Returns `undefined` if the server didn't look at the
 * payment.
 */
export function readOutcome(answer: Either<Empty>): Outcome | undefined {
  if (answer.success) {
    return { progress: PaymentProgress.Made };
  }
  const code = getErrorCode(answer.left);
  if (answer.left.unansweredCall === "not sent" || REJECTIONS.includes(code)) {
    return undefined;
  }
  return REFUSALS.includes(code)
    ? { progress: PaymentProgress.Refused, refusal: answer.left }
    : { progress: PaymentProgress.Unanswered };
}

/**
 * Whether a message has to inform the user about the outcome of a payment:
 *
 * - If the payment was made, always. The payment's own screen shows the result itself, and then cancels the message.
 * - If it wasn't made, once. There is no message if the payment's own screen is open, because that screen explains the
 *   failure.
 * - If the outcome is unknown, not yet.
 */
export function isNews({ progress }: Outcome, before: Outcome, isOnShow: boolean): boolean {
  switch (progress) {
    case PaymentProgress.Made:
      return true;
    case PaymentProgress.Missing:
    case PaymentProgress.Refused:
      return before.progress !== PaymentProgress.Missing && !isOnShow;
    case PaymentProgress.Sending:
    case PaymentProgress.Unanswered:
      return false;
  }
}
