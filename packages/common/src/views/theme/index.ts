export * from "./AppearanceService";
export * from "./NavigationContainerTheme";
export * from "./palettes";
export type { FontWeight, Theme } from "./Theme";
export * from "./ThemeProvider";
