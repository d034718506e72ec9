/**
 * Whether a scroll view that has reached its end can pass the rest of a swipe on to the page around it. With a
 * `refreshControl`, that control would receive the rest instead, and its indicator would stay visible on phones.
 */
export function canNestScrolling({ refreshControl }: { refreshControl?: unknown }): boolean {
  return !refreshControl;
}
