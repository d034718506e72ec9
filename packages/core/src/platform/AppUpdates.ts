/** Updates from the app store. */
export interface AppUpdates {
  /** Whether the store has a newer version. Rejects if the store can't be reached. */
  isUpdateNeeded(): Promise<boolean>;
  /**
   * Downloads the update while the user continues to use the app. It's installed after they have left the app. Rejects if
   * the download fails, but not if the user declines the update.
   */
  start(): Promise<void>;
}
