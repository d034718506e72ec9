import type { Language } from "api";
import { COUNTRIES_SETS, type CountryRecord, type TextKey, TRANSLATION_SETS } from "./languages";

export type TemplateValue = string | number | undefined;
export type TemplateValues = Readonly<Record<string, TemplateValue>>;

const PLACEHOLDER = /\{([^}\n\r\u2028\u2029]+)\}/g;

/** Texts and country names in any of the loaded languages. */
export class TranslationProviderImpl {
  /** Returns `undefined` if there is no such key. */
  getTranslation(language: Language, key: string | undefined): string | undefined {
    const texts: Readonly<Record<string, string>> | undefined = TRANSLATION_SETS.get(language);
    return texts && key !== undefined && Object.hasOwn(texts, key) ? texts[key] : undefined;
  }

  /** Replaces the names in braces with their values. */
  executeTemplate(language: Language, key: TextKey, values: TemplateValues): string {
    const template = this.getTranslation(language, key) ?? "";
    return template.replace(PLACEHOLDER, (_placeholder, name: string) => String(values[name] ?? ""));
  }

  getCountryNamesData(language: Language): readonly CountryRecord[] {
    return COUNTRIES_SETS.get(language) ?? [];
  }
}
