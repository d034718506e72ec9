/*
 * Translates the app's theme into one for React Navigation, whose own light or dark theme supplies
 * every colour that the palette doesn't replace.
 */
import { DarkTheme, DefaultTheme, type Theme as NavigationTheme } from "@react-navigation/native";
import { computed, makeObservable } from "mobx";
import type { Theme } from "./Theme";

interface Root {
  readonly appearance: { readonly theme: Theme };
}

export class NavigationContainerThemeImpl {
  constructor(private readonly _root: Root) {
    // While observed, the computed value stays the same object until the app's theme changes.
    makeObservable(this, { theme: computed });
  }

  get theme(): NavigationTheme {
    const { isDark, palette } = this._root.appearance.theme;
    const base = isDark ? DarkTheme : DefaultTheme;
    return {
      ...base,
      colors: {
        ...base.colors,
        background: palette.background,
        primary: palette.primary,
        card: palette.background,
        text: palette.textMain,
      },
    };
  }
}
