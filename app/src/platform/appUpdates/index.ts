import type { AppUpdates } from "core";
import { checkForUpdate, startUpdate } from "expo-in-app-updates";

/** Installs what was downloaded and leads to the store's page when a download fails, both by itself. */
export class AppUpdatesImpl implements AppUpdates {
  async isUpdateNeeded(): Promise<boolean> {
    const { updateAvailable, updateInProgress = false } = await checkForUpdate();
    return updateAvailable && !updateInProgress;
  }

  async start(): Promise<void> {
    const isImmediate = false;
    if (!(await startUpdate(isImmediate))) {
      throw new Error("The store does not offer the update any more");
    }
  }
}
