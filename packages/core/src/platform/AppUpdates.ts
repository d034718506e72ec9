/** Updates from the app store. */
export interface AppUpdates {
  /** Whether the store has a newer version. Rejects if the store can't be reached. */
  isUpdateNeeded(): Promise<boolean>;
  /**
   * Downloads the update while the user continues to use the app. Rejects if that fails, but not if the user declines
   * the update.
   */
  start(): Promise<void>;
  /**
   * Allows or forbids installing a downloaded update after the user has left the app. Installing it closes the app, so
   * only allow it while nothing would be lost.
   */
  allowInstall(isAllowed: boolean): void;
}
