import { Domain, EventType, getCurrentScreenPath, useRoot } from "core";
import { useEffect } from "react";

/** Reports a rendering error to analytics, together with the screen on which it happened. */
export function useErrorAnalytics(error: unknown): void {
  const root = useRoot();
  useEffect(() => {
    const stack = (error instanceof Error && error.stack) || "No stack trace available";
    root.analyticsNotificationService.addEvent({
      name: EventType.FrontendError,
      meta: { domain: Domain.UnexpectedError, stack, url: getCurrentScreenPath(root) },
    });
  }, [root, error]);
}
