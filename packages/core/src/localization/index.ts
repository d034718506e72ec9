export { getLocalizedText } from "./getLocalizedText";
export { LanguageTranslationBridgeImpl } from "./LanguageTranslationBridge";
export { LegacyLocalizationImpl, type TemplateTable } from "./LegacyLocalization";
export { LocalizationImpl, type PluralKeys } from "./Localization";
export {
  AVAILABLE_LANGUAGE_CODES,
  COUNTRIES_SETS,
  type CountryRecord,
  isLanguage,
  loadLanguage,
  type TextKey,
  type TextTable,
  TRANSLATION_SETS,
} from "./languages";
export { SystemLanguageProviderImpl } from "./SystemLanguageProvider";
export { type DeviceLocale, SystemLocaleProviderService } from "./SystemLocaleProvider";
export { type TemplateValue, type TemplateValues, TranslationProviderImpl } from "./TranslationProvider";
export { UserPreferenceStateImpl } from "./UserPreferenceState";
