import { useCallback } from "react";
import { useRoot } from "../../root/useRoot";

/** Returns a getter instead of a value, so that a reaction can observe it together with its other conditions. */
export function useGetIsReadyToMakeRequests(): () => boolean {
  const { appStateHelper } = useRoot();
  return useCallback(() => appStateHelper.isReadyToMakeRequests, [appStateHelper]);
}

export function useGetIsReadyToShowUserInterface(): () => boolean {
  const { appStateHelper } = useRoot();
  return useCallback(() => appStateHelper.isReadyToShowUserInterface, [appStateHelper]);
}
