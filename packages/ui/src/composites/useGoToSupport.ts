import { urlLinks, useRoot } from "core";
import { useCallback } from "react";

/** Opens the page on which the user can ask for help. */
export function useGoToSupport(): () => void {
  const { location } = useRoot();
  return useCallback(() => {
    location.open(urlLinks.support).catch(() => {
      // No browser. The screen stays as it is.
    });
  }, [location]);
}
