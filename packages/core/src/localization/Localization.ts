import type { CountryRecord, TextKey } from "./languages";
import type { TemplateValues, TranslationProviderImpl } from "./TranslationProvider";
import type { UserPreferenceStateImpl } from "./UserPreferenceState";

export interface PluralKeys<K extends TextKey = TextKey> {
  one: K;
  few: K;
  many: K;
  other: K;
}

/** Texts and country names in the current language. */
export class LocalizationImpl {
  constructor(
    private readonly root: {
      readonly translationProvider: TranslationProviderImpl;
      readonly userPreferenceState: Pick<UserPreferenceStateImpl, "languageCode">;
    },
  ) {}

  getTranslation(key: TextKey): string;
  /** Returns `undefined` if there is no such key. */
  getTranslation(key: string | undefined): string | undefined;
  getTranslation(key: string | undefined): string | undefined {
    return this.root.translationProvider.getTranslation(this.root.userPreferenceState.languageCode, key);
  }

  executeTemplate(key: TextKey, values: TemplateValues): string {
    const { translationProvider, userPreferenceState } = this.root;
    return translationProvider.executeTemplate(userPreferenceState.languageCode, key, values);
  }

  getCountryNamesData(): readonly CountryRecord[] {
    return this.root.translationProvider.getCountryNamesData(this.root.userPreferenceState.languageCode);
  }

  /**
   * Returns the key of the plural form for a number. Applies the Russian plural rule to all languages, but uses `other`
   * instead of `one` for numbers such as 21 and 101.
   */
  getPluralKey<K extends TextKey>({
    count,
    translationKeys: { one, few, many, other },
  }: {
    count: number;
    translationKeys: PluralKeys<K>;
  }): K {
    const lastDigit = count % 10;
    const isTeen = count % 100 >= 11 && count % 100 <= 14;
    if (count === 1) {
      return one;
    }
    if (lastDigit >= 2 && lastDigit <= 4 && !isTeen) {
      return few;
    }
    return lastDigit === 0 || (lastDigit >= 5 && lastDigit <= 9) || isTeen ? many : other;
  }
}
