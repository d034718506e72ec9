import type { Color } from "chroma-js";
import { computed, type IComputedValue } from "mobx";
import type { TextStyle, ViewStyle } from "react-native";
import { chroma } from "./chroma";
import { darkPalette, lightPalette, type Palette } from "./palettes";

export type FontWeight = "400" | "500" | "600" | "700" | "bold";

export interface Theme {
  readonly isDark: boolean;
  readonly palette: Palette;
  /**
   * Use this in every text style. If the user has turned on bold text in the system settings, text without a font
   * weight can lose its last words.
   */
  fontByWeight(weight?: FontWeight): TextStyle;
  /** Merges all styles that apply to the current window width. The keys of `styles` are the minimum widths. */
  mediaQuery<S extends object>(styles: Record<number, S>): S;
  chroma(colour: string): Color;
  select<T>(light: T, dark: T): T;
  /** Black or white, whichever is easier to read on this colour. */
  contrast(colour: string): string;
  /** The background of a UI card, with rounded corners. */
  bar(radius: number): ViewStyle;
}

export interface ThemeRoot {
  readonly windowDimensionsState: { readonly window: { readonly width: number } };
}

export function createTheme(root: ThemeRoot, isDark: boolean): Theme {
  const palette = isDark ? darkPalette : lightPalette;
  const breakpoints = new Map<number, IComputedValue<boolean>>();

  // Use one computed value per width, so that styles only update if a resize crosses one of their widths.
  const isWindowAtLeast = (width: number): boolean => {
    let answer = breakpoints.get(width);
    if (!answer) {
      answer = computed(() => root.windowDimensionsState.window.width >= width);
      breakpoints.set(width, answer);
    }
    return answer.get();
  };

  return {
    isDark,
    palette,
    fontByWeight: (weight = "400") => ({ fontWeight: weight }),
    mediaQuery: <S extends object>(styles: Record<number, S>) => {
      const merged: Partial<S> = {};
      const widths = Object.keys(styles).map(Number);
      for (const width of widths.sort((a, b) => a - b)) {
        if (isWindowAtLeast(width)) {
          Object.assign(merged, styles[width]);
        }
      }
      return merged as S;
    },
    chroma: (colour) => chroma(colour),
    select: (light, dark) => (isDark ? dark : light),
    contrast: (colour) =>
      chroma.contrast(colour, "#000000") >= chroma.contrast(colour, "#ffffff") ? "#000000" : "#ffffff",
    bar: (radius) => ({
      backgroundColor: palette.uiAdditional2,
      borderRadius: radius,
      ...(!isDark && { boxShadow: "0px 2px 10px #00000014" }),
    }),
  };
}
