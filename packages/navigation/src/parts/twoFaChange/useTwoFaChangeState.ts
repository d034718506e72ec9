import { useRoot } from "core";
import { reaction } from "mobx";
import { useContext, useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { useBeforeLayoutChange } from "../../appNavigation";
import { type Outcome, TwoFaChangeState } from "./TwoFaChangeState";
import { TwoFaChangeStateContext } from "./TwoFaChangeStateProvider";

/**
 * Returns the `TwoFaChangeState` of a screen. `step` identifies the screen when the layout changes, so it must be
 * the same in both layouts.
 */
export function useTwoFaChangeState<Result>(
  step: string,
  outcome: Outcome<Result>,
): TwoFaChangeState<Result> {
  const root = useRoot();
  const attemptsByStep = useContext(TwoFaChangeStateContext);
  const getIsFocused = useNavigationGetIsFocused();
  const [attempts] = useState(
    () =>
      (attemptsByStep?.get(step) as TwoFaChangeState<Result> | undefined) ??
      new TwoFaChangeState(root, outcome),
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
      attemptsByStep.set(step, attempts as TwoFaChangeState<unknown>);
      attempts.prepareLayoutChange();
    }
  });
  return attempts;
}
