export * from "./LanguageSettingsList";
export * from "./languages";
