/** Updates from the store where the app was installed. */
export interface AppUpdates {
  /** Whether the store has a newer version. Rejects if the store can't be reached. */
  isUpdateNeeded(): Promise<boolean>;
  /** Downloads the update while the user continues to use the app. Rejects if that fails. */
  start(): Promise<void>;
  /**
   * Pass true while nothing would be lost if the app ended. Only then is a downloaded update installed after the user
   * has left the app.
   */
  allowInstall(isAllowed: boolean): void;
}
