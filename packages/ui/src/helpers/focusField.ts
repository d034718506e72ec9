/** Puts the caret into the field of a screen that comes. */
export function focusField(field: { focus(): void } | null): void {
  field?.focus();
}
