export { AppearanceService, ThemeKind } from "./AppearanceService";
export { NavigationContainerThemeImpl } from "./NavigationContainerTheme";
export { darkPalette, lightPalette, type Palette, type PaletteToken } from "./palettes";
export type { FontWeight, Theme } from "./Theme";
export { ThemeProvider, useTheme } from "./ThemeProvider";
