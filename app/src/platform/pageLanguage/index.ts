/** On a phone, the screen reader detects the language from the texts. */
export function PageLanguage() {
  return null;
}
