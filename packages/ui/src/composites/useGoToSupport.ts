import { urlLinks, useRoot } from "core";
import { useCallback } from "react";

/** Opens the page on which the user can ask for help. */
export function useGoToSupport(): () => void {
  const { location } = useRoot();
  return useCallback(() => void location.open(urlLinks.support), [location]);
}
