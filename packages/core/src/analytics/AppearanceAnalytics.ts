/*
 * Queues a usage event with the preferred theme, once on subscribing and again after each change.
 * Nothing is reported once the returned disposer has been called.
 */
import type { Disposer } from "common";
import type { AppearanceService } from "common/views";
import { reaction } from "mobx";
import type { AnalyticsNotificationService } from "./AnalyticsNotificationService";
import { EventType } from "./events";

/** Reports which theme the user prefers. */
export class AppearanceAnalyticsServiceImpl {
  constructor(
    private readonly root: {
      readonly analyticsNotificationService: Pick<AnalyticsNotificationService, "addEvent">;
      readonly appearance: Pick<AppearanceService, "preferredThemeKind">;
    },
  ) {}

  subscribe(): Disposer {
    // Without `fireImmediately`, users who never change their theme would not be reported at all.
    return reaction(
      () => this.root.appearance.preferredThemeKind,
      (theme) =>
        this.root.analyticsNotificationService.addEvent({ name: EventType.Preference, meta: { theme } }),
      { fireImmediately: true },
    );
  }
}
