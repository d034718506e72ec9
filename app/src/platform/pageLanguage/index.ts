/** Renders nothing, because the phone's screen reader detects the language from the texts. */
export function PageLanguage() {
  return null;
}
