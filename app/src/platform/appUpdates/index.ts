import type { AppUpdates } from "core";
import { requireNativeModule } from "expo";

/** Implemented in `modules/store-updates`. */
interface StoreUpdates {
  isAvailable(): Promise<boolean>;
  /** Resolves when the update has been downloaded or the user has declined it. */
  download(): Promise<void>;
}

export class AppUpdatesImpl implements AppUpdates {
  private readonly _store = requireNativeModule<StoreUpdates>("StoreUpdates");

  isUpdateNeeded(): Promise<boolean> {
    return this._store.isAvailable();
  }

  start(): Promise<void> {
    return this._store.download();
  }
}
