/** The picture that the system shows until the app can draw. */
export interface BootSplash {
  /** Observable. True once the picture is gone. */
  readonly completed: boolean;
}
