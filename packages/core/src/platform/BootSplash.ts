/** The system's splash screen, which is visible until the app can render. */
export interface BootSplash {
  /** Turns `true` when the splash screen has disappeared, or if hiding it fails or takes too long. Observable. */
  readonly completed: boolean;
}
