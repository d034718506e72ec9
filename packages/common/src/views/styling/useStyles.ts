import { computed, type IComputedValue } from "mobx";
import { type Theme, useTheme } from "../theme";

type Factory<S> = (theme: Theme) => S;

const sheets = new WeakMap<Theme, WeakMap<Factory<unknown>, IComputedValue<unknown>>>();

/** Returns the styles that the factory creates for this theme. All views with the same factory share them. */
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
 * Returns the factory's styles. They are updated when the theme or the observable values in the factory change. Only
 * use this hook in MobX observers.
 */
export function useStyles<S>(factory: Factory<S>): S {
  return getSheet(useTheme(), factory);
}

export function createStylesHook<S>(factory: Factory<S>): () => S {
  return () => useStyles(factory);
}
