import { useRoot } from "core";
import { useContext, useEffect, useState } from "react";
import { useKeepTyped } from "../useKeepTyped";
import { AttemptsState, type Outcome } from "./AttemptsState";
import { TurnedAttempts } from "./turnedAttempts";

/** `step` has one name in both layouts: when the window is turned, the other one's screen takes over the attempts. */
export function useAttempts<Result>(step: string, outcome: Outcome<Result>): AttemptsState<Result> {
  const root = useRoot();
  const turned = useContext(TurnedAttempts);
  const [attempts] = useState(
    () => (turned?.get(step) as AttemptsState<Result> | undefined) ?? new AttemptsState(root, outcome),
  );
  attempts.outcome = outcome;
  useEffect(() => {
    // The next screen of the kind, for another wallet or address, has attempts of its own.
    turned?.delete(step);
    return attempts.subscribe();
  }, [attempts, step, turned]);
  useKeepTyped(() => {
    if (turned) {
      turned.set(step, attempts as AttemptsState<unknown>);
      attempts.leave();
    }
  });
  return attempts;
}
