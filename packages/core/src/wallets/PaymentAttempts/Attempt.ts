import { CommonErrorCode, type Empty } from "api";
import { type Either, type ErrorObject, getErrorCode } from "common";

export enum PaymentProgress {
  Sending,
  /** Nobody knows whether it was made. */
  Unanswered,
  /** The server had not heard of it when it was asked. What is still on its way there may arrive all the same. */
  Missing,
  /** It was not made. */
  Refused,
  Made,
}

/** What became of a payment. */
export interface Outcome {
  progress: PaymentProgress;
  /** What the server has against the payment itself. */
  refusal?: ErrorObject;
  /** Why the server didn't come to look at it. */
  rejection?: ErrorObject;
}

export interface Attempt<Payment> extends Outcome {
  payment: Payment;
  sentAt: number;
  /** The user is still to be told. */
  isNews?: boolean;
}

/** The server says these of the payment itself: it was not made. */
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

/** These it says of who asks, without a look at the payment. */
const REJECTIONS: readonly unknown[] = [
  CommonErrorCode.Unauthorized,
  CommonErrorCode.InvalidToken,
  CommonErrorCode.TokenExpired,
  CommonErrorCode.TwoFaRequired,
  CommonErrorCode.TwoFaIncorrect,
  CommonErrorCode.IncorrectSystemTime,
];

/** What an answer tells of the payment that was sent. Nothing if the server didn't come to look at it. */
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
 * Whether a message has to tell the user what became of his payment:
 *
 * - It was made: always. The screen that belongs to it leads to the result and takes the news back.
 * - It was not made: once, and only where he has left that screen, which says so itself.
 * - Nobody knows: not before somebody does.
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
