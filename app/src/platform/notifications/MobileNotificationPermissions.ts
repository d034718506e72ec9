/*
 * Keeps an observable flag for the notification permission and prompts the user if a stored marker
 * doesn't rule it out. `ask` does all its work inside the permission queue, and both the current
 * setting and the user's answer pass through `_setGranted`.
 */
import type { PermissionQueueProtectorImpl } from "common";
import type { JsonKeyValueStoreImpl } from "core";
import { action, makeObservable, observable } from "mobx";
import { AuthorizationStatus } from "react-native-notify-kit/dist/types/Notification.js";
import { notifee } from "./notifee";

const ASKED_KEY = "notificationPermissionAsked";

/** Stores whether the user allows notifications. */
export class MobileNotificationPermissionsImpl {
  /** False until the setting has been read. */
  granted = false;

  constructor(
    private readonly root: {
      readonly jsonKeyValueStore: Pick<JsonKeyValueStoreImpl, "get" | "set">;
      readonly permissionQueueProtector: PermissionQueueProtectorImpl;
    },
  ) {
    makeObservable<this, "_setGranted">(this, { granted: observable, _setGranted: action });
  }

  /** Asks only once. Users who have declined can allow notifications in the system settings. */
  ask(): Promise<void> {
    const { jsonKeyValueStore, permissionQueueProtector } = this.root;
    return permissionQueueProtector.requestPermission(async () => {
      this._setGranted(await notifee.getNotificationSettings());
      const asked = await jsonKeyValueStore.get(ASKED_KEY);
      // A failed read counts as already asked, because skipping the prompt is better than
      // repeating it.
      if (!this.granted && asked.success && asked.right !== true) {
        void jsonKeyValueStore.set(ASKED_KEY, true);
        this._setGranted(await notifee.requestPermission());
      }
    });
  }

  private _setGranted({ authorizationStatus }: { authorizationStatus: AuthorizationStatus }): void {
    // The comparison relies on the numeric order of the statuses: denied and undetermined lie
    // below AUTHORIZED, while PROVISIONAL lies above it and counts as granted.
    this.granted = authorizationStatus >= AuthorizationStatus.AUTHORIZED;
  }
}
