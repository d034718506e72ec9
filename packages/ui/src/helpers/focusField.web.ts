/** A browser would scroll the screen, which is still sliding in, and leave its bar out of view. */
export function focusField(field: { focus(options?: FocusOptions): void } | null): void {
  field?.focus({ preventScroll: true });
}
