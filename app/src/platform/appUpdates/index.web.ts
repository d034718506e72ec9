import type { AppUpdates } from "core";
import { showDialog } from "../browser/showDialog";

/** To simulate an update, store its version in the local storage under this key. */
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
}
