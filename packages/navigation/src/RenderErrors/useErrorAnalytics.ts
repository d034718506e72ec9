import { Domain, EventType, getPageUrl, useRoot } from "core";
import { useEffect } from "react";

/** Tells the statistics what broke the interface, and where. */
export function useErrorAnalytics(error: unknown): void {
  const root = useRoot();
  useEffect(() => {
    const stack = (error instanceof Error && error.stack) || "No stack trace available";
    root.analyticsNotificationService.addEvent({
      name: EventType.FrontendError,
      meta: { domain: Domain.UnexpectedError, stack, url: getPageUrl(root) },
    });
  }, [root, error]);
}
