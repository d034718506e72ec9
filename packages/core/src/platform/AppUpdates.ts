/** The store from which the app was installed. */
export interface AppUpdates {
  /** Whether it has a newer version. Rejects when it can't be asked. */
  isUpdateNeeded(): Promise<boolean>;
  /** The update comes in the background, then installs itself. Rejects when it can't begin. */
  start(): Promise<void>;
}
