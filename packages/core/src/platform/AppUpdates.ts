/** The store from which the app was installed. */
export interface AppUpdates {
  /** Whether it has a newer version. Rejects when it can't be asked. */
  isUpdateNeeded(): Promise<boolean>;
  /** The store brings the update and starts the app anew. Rejects when it can't begin. */
  start(): Promise<void>;
}
