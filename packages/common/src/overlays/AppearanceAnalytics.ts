import { reaction } from "mobx";
import type { Disposer } from "../basics";

/** Reports which theme the user prefers. */
export class AppearanceAnalyticsServiceImpl {
  constructor(
    private readonly root: {
      readonly appearance: { readonly preferredThemeKind: "auto" | "light" | "dark" };
      readonly analyticsNotificationService: {
        addEvent(event: { name: "preference"; meta: { theme: string } }): void;
      };
    },
  ) {}

  subscribe(): Disposer {
    return reaction(
      () => this.root.appearance.preferredThemeKind,
      (theme) => this.root.analyticsNotificationService.addEvent({ name: "preference", meta: { theme } }),
      { fireImmediately: true },
    );
  }
}
