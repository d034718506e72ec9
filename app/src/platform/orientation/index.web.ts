/** A no-op, because in a browser, the user decides how wide and tall the window is. */
export function lockOrientation(): void {}

export function WindowOrientationLock() {
  return null;
}
