import type { Language } from "api";
import { isLanguage } from "./languages";

export class LanguageTranslationBridgeImpl {
  /** Returns `code` if the app supports this language, or else the caller's fallback, or else English. */
  pickClosestLanguage(code: string | undefined, fallback?: () => Language | undefined): Language {
    return isLanguage(code) ? code : (fallback?.() ?? "en");
  }
}
