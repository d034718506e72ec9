import type { Language, LocalizedText } from "api";

/** Returns the server's text in the user's language, or else in English. */
export function getLocalizedText(text: LocalizedText, languageCode: Language): string {
  return text[languageCode] ?? text.en ?? "";
}
