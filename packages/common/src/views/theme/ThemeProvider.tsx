/*
 * Hands a theme down the React tree, so that components below the provider can read it without
 * receiving it as a prop.
 */
import type { ReactNode } from "react";
import { createNullableContext, useForcedContext } from "../contexts";
import type { Theme } from "./Theme";

const ThemeContext = createNullableContext<Theme>();
ThemeContext.displayName = "The theme";

export function ThemeProvider({ theme, children }: { theme: Theme; children?: ReactNode }) {
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export function useTheme(): Theme {
  return useForcedContext(ThemeContext);
}
