/** Renders nothing, because the colours of a browser's bars depend on its own settings. */
export function SystemBars() {
  return null;
}
