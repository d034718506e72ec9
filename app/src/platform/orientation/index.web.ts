/** In a browser, the window belongs to the user. */
export function lockOrientation(): void {}

export function WindowOrientation() {
  return null;
}
