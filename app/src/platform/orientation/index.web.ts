/** The window of a browser is the user's. */
export function lockOrientation(): void {}

export function WindowOrientation() {
  return null;
}
