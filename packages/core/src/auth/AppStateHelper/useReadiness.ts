import { useCallback } from "react";
import { useRoot } from "../../root/useRoot";

/** The getters are for reading inside an observation, so that a screen loads as soon as all that it waits for holds. */
export function useGetIsReadyToMakeRequests(): () => boolean {
  const { appStateHelper } = useRoot();
  return useCallback(() => appStateHelper.isReadyToMakeRequests, [appStateHelper]);
}

export function useGetIsReadyToShowUserInterface(): () => boolean {
  const { appStateHelper } = useRoot();
  return useCallback(() => appStateHelper.isReadyToShowUserInterface, [appStateHelper]);
}
