/**
 * Whether a scroll view can use `nestedScrollEnabled`, which lets the surrounding page continue to scroll when the view
 * has reached its end. This doesn't work with a `refreshControl`, because that control would receive the rest of the
 * swipe instead. On phones, its indicator would then stay visible.
 */
export function canNestScrolling({ refreshControl }: { refreshControl?: unknown }): boolean {
  return !refreshControl;
}
