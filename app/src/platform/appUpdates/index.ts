import type { AppUpdates } from "core";
import { checkForUpdate, startUpdate } from "expo-in-app-updates";

/** Leads to the store's page by itself when a download fails. */
export class AppUpdatesImpl implements AppUpdates {
  async isUpdateNeeded(): Promise<boolean> {
    const { updateAvailable, updateInProgress = false } = await checkForUpdate();
    return updateAvailable && !updateInProgress;
  }

  async start(): Promise<void> {
    // The store covers the app until the new one starts. One that loads in the background takes the app away when it has
    // come, also in the middle of a payment.
    const isImmediate = true;
    if (!(await startUpdate(isImmediate))) {
      throw new Error("The store does not offer the update any more");
    }
  }
}
