export interface ManualTestHelper {
  /** Ends the app as a fault of the system would. */
  nativeCrash(): void;
}
