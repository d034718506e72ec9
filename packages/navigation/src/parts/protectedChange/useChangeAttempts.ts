import { useRoot } from "core";
import { reaction } from "mobx";
import { useContext, useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { useBeforeLayoutChange } from "../../appNavigation";
import { ChangeAttemptsContext } from "./ChangeAttemptsProvider";
import { ChangeAttemptsState, type Outcome } from "./ChangeAttemptsState";

/**
 * Returns the `ChangeAttemptsState` of a screen. `step` identifies the screen when the layout changes, so it must be
 * the same in both layouts.
 */
export function useChangeAttempts<Result>(
  step: string,
  outcome: Outcome<Result>,
): ChangeAttemptsState<Result> {
  const root = useRoot();
  const attemptsByStep = useContext(ChangeAttemptsContext);
  const getIsFocused = useNavigationGetIsFocused();
  const [attempts] = useState(
    () =>
      (attemptsByStep?.get(step) as ChangeAttemptsState<Result> | undefined) ??
      new ChangeAttemptsState(root, outcome),
  );
  attempts.outcome = outcome;
  useEffect(() => {
    // Remove the stored state, because the next screen of this kind may be about another wallet or address, and needs a
    // state of its own.
    attemptsByStep?.delete(step);
    const stop = reaction(getIsFocused, attempts.setShown, { fireImmediately: true });
    return () => {
      stop();
      if (attemptsByStep?.get(step) !== attempts) {
        attempts.leave();
      }
    };
  }, [attempts, step, attemptsByStep, getIsFocused]);
  useBeforeLayoutChange(() => {
    if (attemptsByStep) {
      attemptsByStep.set(step, attempts as ChangeAttemptsState<unknown>);
      attempts.prepareLayoutChange();
    }
  });
  return attempts;
}
