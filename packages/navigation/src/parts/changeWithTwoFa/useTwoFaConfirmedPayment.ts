import type { JsonRpcMethod } from "api";
import type { ErrorObject } from "common";
import { type PaymentAttempts, PaymentProgress, type TextKey, useRoot } from "core";
import { observable, runInAction } from "mobx";
import { useCallback, useState } from "react";
import { useTwoFaConfirmedChange } from "./useTwoFaConfirmedChange";

interface ConfirmedPayment<Payment extends object> {
  method: JsonRpcMethod;
  payment: Payment;
  attempts: PaymentAttempts<Payment>;
  id: string;
  /** Appears while it is unknown whether the payment was made. */
  unansweredText: TextKey;
  /** Returns true if it has handled the error. Otherwise, the app shows the error to the user. */
  onError?(error: ErrorObject): boolean;
}

/**
 * Sends a payment when the user confirms it with a second factor, and keeps showing its progress after a change of
 * layout. The calling screen must open the result when `attempts` reports that the payment was made. Only use this in
 * observer components.
 */
export function useTwoFaConfirmedPayment<Payment extends object>({
  method,
  payment,
  attempts,
  id,
  unansweredText,
  onError,
}: ConfirmedPayment<Payment>) {
  const { translation } = useRoot();
  const [isRead] = useState(() => observable.box(false));
  const { getError, resetError, ...confirmation } = useTwoFaConfirmedChange({
    method,
    send(proof) {
      runInAction(() => isRead.set(false));
      return attempts.send(payment, proof);
    },
    // `PaymentAttempts` shows the result of a payment that has been sent.
    isResultShownElsewhere: () => attempts.getProgress(id) !== undefined,
    onError: (error) => error.unansweredCall === "sent" || (onError?.(error) ?? false),
  });
  return {
    ...confirmation,
    canLeaveWhileSending: true,
    isSending: attempts.getProgress(id) === PaymentProgress.Sending,
    getError: useCallback(() => {
      const texts: Partial<Record<PaymentProgress, TextKey>> = {
        [PaymentProgress.Unanswered]: unansweredText,
        [PaymentProgress.Missing]: "errors.missingPayment",
      };
      const progress = attempts.getProgress(id);
      const text = progress === undefined || isRead.get() ? undefined : texts[progress];
      return getError() ?? (text && translation.strings[text]);
    }, [attempts, getError, id, isRead, translation, unansweredText]),
    resetError() {
      runInAction(() => isRead.set(true));
      resetError();
    },
  };
}
