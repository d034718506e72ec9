export { LanguageSettingsList } from "./LanguageSettingsList";
export { LANGUAGES, type LanguageEntry } from "./languages";
