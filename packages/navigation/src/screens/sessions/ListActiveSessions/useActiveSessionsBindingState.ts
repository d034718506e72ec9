import { type ActiveSessionStoreImpl, useRoot } from "core";
import { useCallback } from "react";
import { useRetryUntilLoaded } from "../../../loading";

/** Returns the store of the user's active sessions, and keeps it up to date while the screen is visible. */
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
