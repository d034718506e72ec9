/**
 * Whether the page around a list scrolls when the user swipes past the end of the list. This doesn't work with a
 * `refreshControl`, because the list would pass the rest of the swipe to that control. On phones, the refresh indicator
 * would then stay visible.
 */
export function canNestScrolling({ refreshControl }: { refreshControl?: unknown }): boolean {
  return !refreshControl;
}
