import { computed, type IComputedValue } from "mobx";
import { type Theme, useTheme } from "../theme";

type Factory<S> = (theme: Theme) => S;

const sheets = new WeakMap<Theme, WeakMap<Factory<unknown>, IComputedValue<unknown>>>();

/** All views that use the same factory share one result. */
function getSheet<S>(theme: Theme, factory: Factory<S>): S {
  let sheetsOfTheme = sheets.get(theme);
  if (!sheetsOfTheme) {
    sheetsOfTheme = new WeakMap();
    sheets.set(theme, sheetsOfTheme);
  }
  let sheet = sheetsOfTheme.get(factory);
  if (!sheet) {
    sheet = computed(() => factory(theme));
    sheetsOfTheme.set(factory, sheet);
  }
  return sheet.get() as S;
}

/**
 * For observers. The styles are created again when the theme changes, or anything observable that the factory has read.
 */
export function useStyles<S>(factory: Factory<S>): S {
  return getSheet(useTheme(), factory);
}

export function createStylesHook<S>(factory: Factory<S>): () => S {
  return () => useStyles(factory);
}
