import { useRoot } from "core";
import { reaction } from "mobx";
import { useContext, useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { useBeforeLayoutChange } from "../../appNavigation";
import { ChangeWithTwoFaState, type Outcome } from "./ChangeWithTwoFaState";
import { ChangeWithTwoFaStateContext } from "./ChangeWithTwoFaStateProvider";

/**
 * Returns the `ChangeWithTwoFaState` of a screen. `step` identifies the screen when the layout changes, so it must be
 * the same in both layouts.
 */
export function useChangeWithTwoFaState<Result>(
  step: string,
  outcome: Outcome<Result>,
): ChangeWithTwoFaState<Result> {
  const root = useRoot();
  const attemptsByStep = useContext(ChangeWithTwoFaStateContext);
  const getIsFocused = useNavigationGetIsFocused();
  const [attempts] = useState(
    () =>
      (attemptsByStep?.get(step) as ChangeWithTwoFaState<Result> | undefined) ??
      new ChangeWithTwoFaState(root, outcome),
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
      attemptsByStep.set(step, attempts as ChangeWithTwoFaState<unknown>);
      attempts.prepareLayoutChange();
    }
  });
  return attempts;
}
