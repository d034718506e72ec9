/**
 * Whether a list that can't scroll any further lets the page around it scroll instead. A list with a `refreshControl`
 * would scroll that instead, and on phones, the refresh indicator would stay visible after the swipe.
 */
export function canNestScrolling({ refreshControl }: { refreshControl?: unknown }): boolean {
  return !refreshControl;
}
