/**
 * Whether a list hands on to the page around it what is left of a finger's way. A list that can be pulled would hand it
 * to the circle that refreshes it: on phones that would stay out when the finger leaves, if it began further down.
 */
export function canNest({ refreshControl }: { refreshControl?: unknown }): boolean {
  return !refreshControl;
}
