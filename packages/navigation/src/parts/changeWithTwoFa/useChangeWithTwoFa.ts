import { CANCELLATION_ERROR, type Either, error } from "common";
import { useCallback, useRef } from "react";
import type { Outcome } from "./ChangeWithTwoFaState";
import { useChangeWithTwoFaState } from "./useChangeWithTwoFaState";

interface ProtectedChange<Params, Result> extends Outcome<Result> {
  /**
   * Asks the server whether this change currently needs a second factor. Can also return an error, for example if the
   * server would reject the change.
   */
  isCodeNeeded(params: Params): Promise<Either<boolean>>;
  send(params: Params): Promise<Either<Result>>;
  /**
   * Opens the screen that asks for the second factor. That screen then sends the change with `useTwoFaConfirmedChange`.
   */
  onCodeNeeded(params: Params): void;
}

/**
 * For forms whose change may need a second factor. If it does, the returned `submit` opens the screen that asks for it.
 * Otherwise, `submit` makes the change at once. Further calls are ignored while `submit` is running. Only use this in
 * observer components.
 */
export function useChangeWithTwoFa<Params, Result>(change: ProtectedChange<Params, Result>) {
  const latest = useRef(change);
  latest.current = change;
  const attempts = useChangeWithTwoFaState(change);

  const submit = useCallback(
    (params: Params) =>
      attempts.send(async (isStillWanted) => {
        const needed = await latest.current.isCodeNeeded(params);
        if (!isStillWanted()) {
          return error({ kind: CANCELLATION_ERROR });
        }
        if (!needed.success) {
          return error({ ...needed.left, unansweredCall: "not sent" });
        }
        if (needed.right) {
          latest.current.onCodeNeeded(params);
          return error({ kind: CANCELLATION_ERROR });
        }
        return latest.current.send(params);
      }),
    [attempts],
  );

  return {
    submit,
    cancel: attempts.cancel,
    isSending: attempts.isSending,
    getError: attempts.getError,
    resetError: attempts.resetError,
  };
}
