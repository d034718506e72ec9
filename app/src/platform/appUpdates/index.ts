import type { AppUpdates } from "core";
import { requireNativeModule } from "expo";

/** `modules/store-updates`. */
interface StoreUpdates {
  isAvailable(): Promise<boolean>;
  /** Until it is there, or the user has refused. */
  download(): Promise<void>;
  allowInstall(isAllowed: boolean): void;
}

export class AppUpdatesImpl implements AppUpdates {
  private readonly _store = requireNativeModule<StoreUpdates>("StoreUpdates");

  isUpdateNeeded(): Promise<boolean> {
    return this._store.isAvailable();
  }

  start(): Promise<void> {
    return this._store.download();
  }

  allowInstall(isAllowed: boolean): void {
    this._store.allowInstall(isAllowed);
  }
}
