import { type ActiveSessionStoreImpl, useRoot } from "core";
import { useCallback } from "react";
import { useLoadWhenReady } from "../../../helpers";

/** The devices on which the user is signed in, kept current while they are in view. */
export function useActiveSessionsBindingState(): ActiveSessionStoreImpl {
  const { activeSessionsStore } = useRoot();
  useLoadWhenReady(useCallback(() => void activeSessionsStore.refresh(), [activeSessionsStore]));
  return activeSessionsStore;
}
