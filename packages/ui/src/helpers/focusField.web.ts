/**
 * Focuses a field without scrolling to it. Otherwise, a browser would scroll the screen while it is still sliding in,
 * and hide its navigation bar.
 */
export function focusField(field: { focus(options?: FocusOptions): void } | null): void {
  field?.focus({ preventScroll: true });
}
