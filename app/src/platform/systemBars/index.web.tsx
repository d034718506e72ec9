/** The colours of a browser's bars depend on its own settings. */
export function SystemBars() {
  return null;
}
