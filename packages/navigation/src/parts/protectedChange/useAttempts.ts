import { useRoot } from "core";
import { reaction } from "mobx";
import { useContext, useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { useBeforeLayoutChange } from "../../appNavigation";
import { AttemptsState, type Outcome } from "./AttemptsState";
import { AttemptsAcrossLayouts } from "./attemptsAcrossLayouts";

/** `step` has one name in both layouts: when the window is turned, the other one's screen takes over the attempts. */
export function useAttempts<Result>(step: string, outcome: Outcome<Result>): AttemptsState<Result> {
  const root = useRoot();
  const turned = useContext(AttemptsAcrossLayouts);
  const getIsFocused = useNavigationGetIsFocused();
  const [attempts] = useState(
    () => (turned?.get(step) as AttemptsState<Result> | undefined) ?? new AttemptsState(root, outcome),
  );
  attempts.outcome = outcome;
  useEffect(() => {
    // The next screen of the kind, for another wallet or address, has attempts of its own.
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
