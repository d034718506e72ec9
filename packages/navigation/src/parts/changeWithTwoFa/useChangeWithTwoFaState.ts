/*
 * Ties one `ChangeWithTwoFaState` to the component that renders it, by translating focus changes
 * and unmounting into screen states.
 */
import { useRoot } from "core";
import { reaction } from "mobx";
import { useEffect, useState } from "react";
import { useNavigationGetIsFocused } from "ui";
import { ChangeWithTwoFaState, type Outcome } from "./ChangeWithTwoFaState";

/** Creates a `ChangeWithTwoFaState`, and tells it when the user leaves the screen or comes back. */
export function useChangeWithTwoFaState<Result>(outcome: Outcome<Result>): ChangeWithTwoFaState<Result> {
  const root = useRoot();
  const getIsFocused = useNavigationGetIsFocused();
  const [attempts] = useState(() => new ChangeWithTwoFaState(root, outcome));
  // Replaced on each render, so a late result reaches the newest callbacks.
  attempts.outcome = outcome;
  useEffect(() => {
    const stop = reaction(
      getIsFocused,
      (isFocused) => attempts.setScreenState(isFocused ? "visible" : "covered"),
      { fireImmediately: true },
    );
    return () => {
      // Stopped first, so that no focus change can reopen a closed state.
      stop();
      attempts.setScreenState("closed");
    };
  }, [attempts, getIsFocused]);
  return attempts;
}
