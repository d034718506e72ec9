import type { AppUpdates } from "core";
import { showDialog } from "../browser/showDialog";

/** The local storage key for the app version in the simulated store. If it isn't set, there is no update. */
const STORE_VERSION = "storeVersion";

export class AppUpdatesImpl implements AppUpdates {
  async isUpdateNeeded(): Promise<boolean> {
    return localStorage.getItem(STORE_VERSION) !== null;
  }

  async start(): Promise<void> {
    await showDialog(`Version ${localStorage.getItem(STORE_VERSION)}`, "A phone would install it now.", [
      "OK",
    ]);
  }

  allowInstall(): void {}
}
