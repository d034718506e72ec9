import { urlLinks, useRoot } from "core";
import { useCallback } from "react";

/** Returns a function that opens the web page where users can ask for help. */
export function useGoToSupport(): () => void {
  const { location } = useRoot();
  return useCallback(() => void location.open(urlLinks.support), [location]);
}
