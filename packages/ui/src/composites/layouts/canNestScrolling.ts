/**
 * Whether a list lets the page around it scroll once it has reached its own end. A list with a `refreshControl` would
 * pass the rest of the swipe to that control instead, and on phones, the refresh indicator would stay visible
 * afterwards.
 */
export function canNestScrolling({ refreshControl }: { refreshControl?: unknown }): boolean {
  return !refreshControl;
}
