/** The picture that the system shows until the app can render. */
export interface BootSplash {
  /** True as soon as the picture has disappeared. Observable. */
  readonly completed: boolean;
}
