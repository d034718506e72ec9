/** The system's splash screen, which is visible until the app can render. */
export interface BootSplash {
  /** Turns `true` as soon as the splash screen has disappeared. Observable. */
  readonly completed: boolean;
}
