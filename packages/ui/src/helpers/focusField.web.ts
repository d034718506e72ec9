/**
 * Focuses a field without scrolling to it, because the screen may still be sliding in. Scrolling would hide its
 * navigation bar.
 */
export function focusField(field: { focus(options?: FocusOptions): void } | null): void {
  field?.focus({ preventScroll: true });
}

export function isAnyFieldFocused(): boolean {
  return document.activeElement?.matches("input, textarea") ?? false;
}
