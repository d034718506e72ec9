/** Focuses a field of a screen that is just opening. */
export function focusField(field: { focus(): void } | null): void {
  field?.focus();
}
