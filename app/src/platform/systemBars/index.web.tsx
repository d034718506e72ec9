/** Renders nothing, because browsers have their own bars. */
export function SystemBars() {
  return null;
}
