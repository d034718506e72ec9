import { computed, type IComputedValue } from "mobx";
import { type Theme, useTheme } from "../theme";

type Factory<S> = (theme: Theme) => S;

const sheets = new WeakMap<Theme, WeakMap<Factory<unknown>, IComputedValue<unknown>>>();

/** All views that draw with the same factory share its one result. */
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

/** For observing views. Made anew when the theme or something observable that the factory read changes. */
export function useStyles<S>(factory: Factory<S>): S {
  return getSheet(useTheme(), factory);
}

export function createStylesHook<S>(factory: Factory<S>): () => S {
  return () => useStyles(factory);
}
