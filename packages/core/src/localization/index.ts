export * from "./LanguageTranslationBridge";
export * from "./LegacyLocalization";
export * from "./Localization";
export * from "./languages";
export * from "./SystemLanguageProvider";
export * from "./SystemLocaleProvider";
export * from "./TranslationProvider";
export * from "./UserPreferenceState";
