import { useRoot } from "core";
import { reaction } from "mobx";
import { createContext, type ReactNode, useEffect, useState } from "react";
import type { ChangeAttemptsState } from "./ChangeAttemptsState";

type Attempts = Map<string, ChangeAttemptsState<unknown>>;

/**
 * Stores the `ChangeAttemptsState` of a screen while one layout replaces the other, so that the new layout's screen can
 * continue with it. If the user opens another screen first, the state is discarded.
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
