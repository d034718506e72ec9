import { useRoot } from "core";
import { reaction } from "mobx";
import { createContext, type ReactNode, useEffect, useState } from "react";
import type { ChangeAttemptsState } from "./ChangeAttemptsState";

type Attempts = Map<string, ChangeAttemptsState<unknown>>;

/**
 * Keeps a screen's `ChangeAttemptsState` while the layout changes, so that the same screen can continue with it in the
 * new layout. The state is discarded if the user goes to another screen instead.
 */
export const ChangeAttemptsContext = createContext<Attempts | undefined>(undefined);

/**
 * Surrounds both layouts, so that users who rotate their device while a change is being sent still learn the result.
 */
export function ChangeAttemptsProvider({ children }: { children: ReactNode }) {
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
  return <ChangeAttemptsContext value={attemptsByStep}>{children}</ChangeAttemptsContext>;
}
