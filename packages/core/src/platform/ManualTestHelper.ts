export interface ManualTestHelper {
  /** Crashes the app, to test crash reporting. */
  nativeCrash(): void;
}
