import { type ActiveSessionStoreImpl, useRoot } from "core";
import { useCallback } from "react";
import { useRetryUntilLoaded } from "../../../loading";

/** Returns the devices on which the user is signed in, and keeps them up to date while they are visible. */
export function useActiveSessionsBindingState(): ActiveSessionStoreImpl {
  const { activeSessionsStore } = useRoot();
  useRetryUntilLoaded(
    useCallback(async () => {
      await activeSessionsStore.refresh();
      return activeSessionsStore.sessions !== undefined;
    }, [activeSessionsStore]),
  );
  return activeSessionsStore;
}
