import { type Either, error } from "common";
import { useCallback, useRef } from "react";
import type { Outcome } from "./AttemptsState";
import { useAttempts } from "./useAttempts";

interface ProtectedChange<Params, Result> extends Outcome<Result> {
  /** Asks the server whether changes of this kind need a second factor now. */
  isCodeNeeded(): Promise<Either<boolean>>;
  send(params: Params): Promise<Either<Result>>;
  /** Leads to the screen that asks for the second factor and sends the change with it (`useConfirmedChange`). */
  onCodeNeeded(params: Params): void;
}

/**
 * For the form of a change that may need a second factor: makes the change, or leads to the question for the code. While
 * it runs, further presses do nothing. For observing views.
 */
export function useProtectedChange<Params, Result>(change: ProtectedChange<Params, Result>) {
  const latest = useRef(change);
  latest.current = change;
  const attempts = useAttempts();

  const submit = useCallback(
    async (params: Params) => {
      let isCodeNeeded = false;
      await attempts.send(async () => {
        const answer = await latest.current.isCodeNeeded();
        if (!answer.success) {
          return error({ ...answer.left, unansweredCall: "not sent" });
        }
        isCodeNeeded = answer.right;
        return isCodeNeeded ? undefined : latest.current.send(params);
      }, latest.current);
      if (isCodeNeeded && !attempts.isLeft) {
        latest.current.onCodeNeeded(params);
      }
    },
    [attempts],
  );

  return {
    submit,
    isSending: attempts.isSending,
    getError: attempts.getError,
    resetError: attempts.resetError,
  };
}
