export interface ManualTestHelper {
  /** Crashes the app like an error in native code would. */
  nativeCrash(): void;
}
