import { useCallback } from "react";
import { useRoot } from "../../root/useRoot";

/** Returns a function instead of a value, so that reactions can call it and observe the result. */
export function useGetIsReadyToMakeRequests(): () => boolean {
  const { appStateHelper } = useRoot();
  return useCallback(() => appStateHelper.isReadyToMakeRequests, [appStateHelper]);
}

export function useGetIsReadyToShowUserInterface(): () => boolean {
  const { appStateHelper } = useRoot();
  return useCallback(() => appStateHelper.isReadyToShowUserInterface, [appStateHelper]);
}
