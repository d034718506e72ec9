/** The bars of a browser take their colours from its own settings. */
export function SystemBars() {
  return null;
}
