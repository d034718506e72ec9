import type { JsonRpcMethod } from "api";
import type { ErrorObject } from "common";
import { type PaymentAttempts, PaymentProgress, type TextKey, useStrings } from "core";
import { useState } from "react";
import { useConfirmedChange } from "./useConfirmedChange";

interface ConfirmedPayment<Payment extends object> {
  method: JsonRpcMethod;
  payment: Payment;
  attempts: PaymentAttempts<Payment>;
  id: string;
  /** Gives true for an error that it sees to itself. The others are shown. */
  onError?(error: ErrorObject): boolean;
}

const TEXTS: Partial<Record<PaymentProgress, TextKey>> = {
  [PaymentProgress.Unanswered]: "errors.unansweredPayment",
  [PaymentProgress.Missing]: "errors.missingPayment",
};

/**
 * Sends a payment with its second factor, and says what is known of it: also when the screen of the other layout has sent
 * it. Its result shows when `getProgress` says that it was made. For observing views.
 */
export function useConfirmedPayment<Payment extends object>({
  method,
  payment,
  attempts,
  id,
  onError,
}: ConfirmedPayment<Payment>) {
  const strings = useStrings();
  const progress = attempts.getProgress(id);
  const [readProgress, setReadProgress] = useState<PaymentProgress>();
  const { getError, resetError, ...confirmation } = useConfirmedChange({
    method,
    send: (proof) => attempts.send(payment, proof),
    onDone: () => {},
    onError: (error) => error.unansweredCall === "sent" || (onError?.(error) ?? false),
  });
  const text = progress === undefined || progress === readProgress ? undefined : TEXTS[progress];
  return {
    ...confirmation,
    isSending: progress === PaymentProgress.Sending,
    getError: () => getError() ?? (text && strings[text]),
    resetError: () => {
      setReadProgress(progress);
      resetError();
    },
  };
}
