import type { Language } from "api";
import { isLanguage } from "./languages";

export class LanguageTranslationBridgeImpl {
  /** Gives the code itself when the app has its texts, else what the caller falls back to, else English. */
  pickClosestLanguage(code: string | undefined, fallback?: () => Language | undefined): Language {
    return isLanguage(code) ? code : (fallback?.() ?? "en");
  }
}
