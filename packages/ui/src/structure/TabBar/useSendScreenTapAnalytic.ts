import { Domain, EventType, useRoot } from "core";
import { useCallback } from "react";

/** Tells the statistics which main button was pressed, by its test identifier. */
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
