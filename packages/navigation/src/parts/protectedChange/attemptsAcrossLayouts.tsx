import { useRoot } from "core";
import { reaction } from "mobx";
import { createContext, type ReactNode, useEffect, useState } from "react";
import type { AttemptsState } from "./AttemptsState";

type Attempts = Map<string, AttemptsState<unknown>>;

/** By step, from the turn of the window until the other layout's screen takes them over, or the user goes elsewhere. */
export const AttemptsAcrossLayouts = createContext<Attempts | undefined>(undefined);

/** Stands around both layouts: who turns the window while a change is on its way learns how it ends. */
export function AttemptsAcrossLayoutsProvider({ children }: { children: ReactNode }) {
  const { navigationContainerState } = useRoot();
  const [turned] = useState<Attempts>(() => new Map());
  useEffect(
    () =>
      reaction(
        () => navigationContainerState.latestState?.at(-1)?.route.kind,
        () => {
          for (const attempts of turned.values()) {
            attempts.leave();
          }
          turned.clear();
        },
      ),
    [navigationContainerState, turned],
  );
  return <AttemptsAcrossLayouts value={turned}>{children}</AttemptsAcrossLayouts>;
}
