import { useRoot } from "core";
import { reaction } from "mobx";
import { useContext, useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { useBeforeLayoutChange } from "../../appNavigation";
import { AttemptsState, type Outcome } from "./AttemptsState";
import { AttemptsAcrossLayouts } from "./attemptsAcrossLayouts";

/**
 * `step` has to be the same in both layouts. When the layout changes, the new screen uses it to take over the attempts.
 */
export function useAttempts<Result>(step: string, outcome: Outcome<Result>): AttemptsState<Result> {
  const root = useRoot();
  const turned = useContext(AttemptsAcrossLayouts);
  const getIsFocused = useNavigationGetIsFocused();
  const [attempts] = useState(
    () => (turned?.get(step) as AttemptsState<Result> | undefined) ?? new AttemptsState(root, outcome),
  );
  attempts.outcome = outcome;
  useEffect(() => {
    // Remove the attempts, because the next screen of this kind may be about another wallet or address and needs its
    // own.
    turned?.delete(step);
    const stop = reaction(getIsFocused, attempts.setShown, { fireImmediately: true });
    return () => {
      stop();
      if (turned?.get(step) !== attempts) {
        attempts.leave();
      }
    };
  }, [attempts, step, turned, getIsFocused]);
  useBeforeLayoutChange(() => {
    if (turned) {
      turned.set(step, attempts as AttemptsState<unknown>);
      attempts.turn();
    }
  });
  return attempts;
}
