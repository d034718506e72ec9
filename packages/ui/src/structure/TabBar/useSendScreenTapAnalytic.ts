import { Domain, EventType, useRoot } from "core";
import { useCallback } from "react";

/**
 * Returns a function that sends a usage event. Call it when the user presses an important button, such as a tab. The
 * event contains the button's test id.
 */
export function useSendScreenTapAnalytic(): (testId: string) => void {
  const { analyticsNotificationService } = useRoot();
  return useCallback(
    (testId) =>
      analyticsNotificationService.addEvent({
        name: EventType.ScreenTap,
        meta: { domain: Domain.Activity, data_test_id: testId },
      }),
    [analyticsNotificationService],
  );
}
