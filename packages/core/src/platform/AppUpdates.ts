/** The store from which the app was installed. */
export interface AppUpdates {
  /** Whether it has a newer version. Rejects when it can't be asked. */
  isUpdateNeeded(): Promise<boolean>;
  /** The update comes while the user goes on. Rejects when it can't. */
  start(): Promise<void>;
  /** Whether nothing would be lost if the app ended. Then what has come is installed when the user leaves. */
  allowInstall(isAllowed: boolean): void;
}
