import type { Language } from "api";
import codes from "./countries/codes.json";
import type en from "./texts/en.json";

export type TextKey = keyof typeof en;
export type TextTable = Readonly<Record<TextKey, string>>;

export interface CountryRecord {
  /** The numeric code of ISO 3166-1. `alpha2` and `alpha3` are the letter codes. */
  id: number;
  alpha2: string;
  alpha3: string;
  name: string;
}

type CountryCode = keyof typeof codes;
/** The country names, in the order in which the country picker shows them. */
type CountryNames = Readonly<Record<CountryCode, string>>;

type LanguageFiles = [texts: { default: TextTable }, countries: { default: CountryNames }];

const FILES: Readonly<Record<Language, () => Promise<LanguageFiles>>> = {
  de: () => Promise.all([import("./texts/de.json"), import("./countries/de.json")]),
  en: () => Promise.all([import("./texts/en.json"), import("./countries/en.json")]),
  es: () => Promise.all([import("./texts/es.json"), import("./countries/es.json")]),
  fr: () => Promise.all([import("./texts/fr.json"), import("./countries/fr.json")]),
  it: () => Promise.all([import("./texts/it.json"), import("./countries/it.json")]),
  pt: () => Promise.all([import("./texts/pt.json"), import("./countries/pt.json")]),
  ru: () => Promise.all([import("./texts/ru.json"), import("./countries/ru.json")]),
};

export const AVAILABLE_LANGUAGE_CODES: ReadonlySet<unknown> = new Set(Object.keys(FILES));

export function isLanguage(code: unknown): code is Language {
  return AVAILABLE_LANGUAGE_CODES.has(code);
}

/** The texts and country names of all languages that have been loaded so far, including the current one. */
export const TRANSLATION_SETS = new Map<Language, TextTable>();
export const COUNTRIES_SETS = new Map<Language, readonly CountryRecord[]>();

export async function loadLanguage(language: Language): Promise<void> {
  if (!TRANSLATION_SETS.has(language)) {
    const [texts, countries] = await FILES[language]();
    TRANSLATION_SETS.set(language, texts.default);
    COUNTRIES_SETS.set(language, toCountryRecords(countries.default));
  }
}

function toCountryRecords(names: CountryNames): CountryRecord[] {
  const inOrder = Object.keys(names) as CountryCode[];
  return inOrder.map((alpha2) => ({ ...codes[alpha2], alpha2, name: names[alpha2] }));
}
