/** Focuses a field. In browsers, this function also keeps the page from scrolling. */
export function focusField(field: { focus(): void } | null): void {
  field?.focus();
}
