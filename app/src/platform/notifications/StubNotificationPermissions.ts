import type { MobileNotificationPermissionsImpl } from "./MobileNotificationPermissions";

/** For a device that can't show notifications. */
export class StubNotificationPermissionsImpl
  implements Pick<MobileNotificationPermissionsImpl, "granted" | "ask">
{
  readonly granted = false;

  async ask(): Promise<void> {}
}
