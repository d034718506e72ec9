import { type AppWindowStateService, type PermissionQueueProtectorImpl, type TimeImpl, unwrap } from "common";
import type { AppUpdates, DeviceInfo, ExternalLocation, KeyValueStore } from "core";
import { action, actionBound, makeObservable, observable, when } from "mobx";
import { getStoreLink } from "ui";

const STORAGE_KEY = "checkVersion";
const WEEK = 7 * 24 * 60 * 60 * 1000;

/** Decides whether to suggest an update to the user, and starts the update. */
export class UpdateAppStoreImpl {
  shouldShowUpdateAppView = false;

  constructor(
    private readonly root: {
      readonly appUpdates: AppUpdates;
      readonly appWindowState: Pick<AppWindowStateService, "untilActive">;
      readonly deviceInfo: Pick<DeviceInfo, "getAppVersion">;
      readonly externalLocation: ExternalLocation;
      readonly keyValueStore: Pick<KeyValueStore, "get" | "set">;
      readonly permissionQueueProtector: PermissionQueueProtectorImpl;
      readonly time: TimeImpl;
    },
  ) {
    makeObservable<this, "_showUpdateAppView">(this, {
      shouldShowUpdateAppView: observable,
      closeUpdateAppView: actionBound,
      _showUpdateAppView: action,
    });
  }

  /** Suggests an update only once for each installed version, and at most once a week. */
  readonly checkAppVersion = async (): Promise<void> => {
    const { appUpdates, deviceInfo, keyValueStore, permissionQueueProtector, time } = this.root;
    const version = deviceInfo.getAppVersion();
    try {
      const isNeeded = await appUpdates.isUpdateNeeded();
      const record = await unwrap(keyValueStore.get(STORAGE_KEY));
      const [askedVersion, askedAt] = record?.split("|") ?? [];
      const isRecent = time.now() < Number(askedAt) + WEEK;
      if (isNeeded && askedVersion !== version && !isRecent) {
        await unwrap(keyValueStore.set(STORAGE_KEY, `${version}|${time.now()}`));
        await permissionQueueProtector.requestPermission(() => this._ask());
      }
    } catch {
      // Ignore errors of the app store and the storage. For example, the phone may not have an app store. The app
      // checks again the next time it starts.
    }
  };

  closeUpdateAppView(): void {
    this.shouldShowUpdateAppView = false;
  }

  readonly updateApp = async (): Promise<void> => {
    try {
      await this.root.appUpdates.start();
    } catch {
      await this.root.appWindowState.untilActive();
      await this.root.externalLocation.open(getStoreLink() ?? "");
    }
  };

  private async _ask(): Promise<void> {
    this._showUpdateAppView();
    await when(() => !this.shouldShowUpdateAppView);
  }

  private _showUpdateAppView(): void {
    this.shouldShowUpdateAppView = true;
  }
}
