import { CommonErrorCode, type Empty, type Id } from "api";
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
  /** Why the latest attempt has failed. */
  error?: ErrorObject;
}

export interface PaymentAttempt<Payment> extends Outcome {
  payment: Payment;
  sentAt: number;
  /**
   * The ids of similar transactions that were in the history before the payment was sent. `undefined` if the history
   * couldn't be loaded.
   */
  earlierTransactions?: readonly Id[];
  /** Whether the user still has to be informed about the outcome. */
  isNews?: boolean;
}

/** Errors about the user. The same payment can be sent again, for example with the right one-time code. */
const RETRYABLE: readonly unknown[] = [
  CommonErrorCode.Unauthorized,
  CommonErrorCode.InvalidToken,
  CommonErrorCode.TokenExpired,
  CommonErrorCode.UserNotFound,
  CommonErrorCode.UserBanned,
  CommonErrorCode.IpInBlockedList,
  CommonErrorCode.IpNotInAllowedList,
  CommonErrorCode.TwoFaRequired,
  CommonErrorCode.TwoFaIncorrect,
  CommonErrorCode.IncorrectSystemTime,
  CommonErrorCode.PinNotSet,
  CommonErrorCode.PinInvalid,
];

/**
 * Reads the outcome of a payment from the server's answer. Returns `undefined` if the payment wasn't made and can be
 * sent again.
 */
export function readPaymentOutcome(answer: Either<Empty>): Outcome | undefined {
  if (answer.success) {
    return { progress: PaymentProgress.Made };
  }
  const { left } = answer;
  if (left.unansweredCall === "not sent" || RETRYABLE.includes(getErrorCode(left))) {
    return undefined;
  }
  return isOutcomeUnknown(left)
    ? { progress: PaymentProgress.Unanswered }
    : { progress: PaymentProgress.Refused, error: left };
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
