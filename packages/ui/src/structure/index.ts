export * from "./InputScreen";
export * from "./LanguageMenu";
export * from "./NavigationBar";
export * from "./SettingsMenu";
export * from "./TabBar";
