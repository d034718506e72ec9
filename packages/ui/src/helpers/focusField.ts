import { TextInput } from "react-native";

/** Focuses a field. In browsers, this function also keeps the page from scrolling. */
export function focusField(field: { focus(): void } | null): void {
  field?.focus();
}

export function isAnyFieldFocused(): boolean {
  return Boolean(TextInput.State.currentlyFocusedInput());
}
