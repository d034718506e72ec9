import { useRoot } from "core";
import { reaction } from "mobx";
import { createContext, type ReactNode, useEffect, useState } from "react";
import type { ChangeWithTwoFaState } from "./ChangeWithTwoFaState";

type Attempts = Map<string, ChangeWithTwoFaState<unknown>>;

/**
 * Keeps a screen's `ChangeWithTwoFaState` while the layout changes, so that the same screen can continue with it in the
 * new layout. The state is discarded if the user goes to another screen instead.
 */
export const ChangeWithTwoFaStateContext = createContext<Attempts | undefined>(undefined);

/**
 * Surrounds both layouts, so that users who rotate their device while a change is being sent still learn the result.
 */
export function ChangeWithTwoFaStateProvider({ children }: { children: ReactNode }) {
  const { navigationContainerState } = useRoot();
  const [attemptsByStep] = useState<Attempts>(() => new Map());
  useEffect(
    () =>
      reaction(
        () => navigationContainerState.latestState?.at(-1)?.route.kind,
        () => {
          for (const attempts of attemptsByStep.values()) {
            attempts.leave();
          }
          attemptsByStep.clear();
        },
      ),
    [navigationContainerState, attemptsByStep],
  );
  return <ChangeWithTwoFaStateContext value={attemptsByStep}>{children}</ChangeWithTwoFaStateContext>;
}
