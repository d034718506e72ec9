import { type ActiveSessionStoreImpl, useRoot } from "core";
import { useCallback } from "react";
import { useRetryUntilLoaded } from "../../../loading";

/** The devices on which the user is signed in, kept current while they are in view. */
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
