/**
 * Whether a list hands on to the page around it what it can't scroll itself. A list with a `refreshControl` would hand it to
 * that: on phones its circle would stay out after the swipe.
 */
export function canNestScrolling({ refreshControl }: { refreshControl?: unknown }): boolean {
  return !refreshControl;
}
