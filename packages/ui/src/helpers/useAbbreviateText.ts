import { useMemo } from "react";
import { type Breakpoint, useBreakpoint } from "../theme";

/** A text of `from` or more characters is cut off after `kept` characters. */
type Limits = Partial<Record<Breakpoint, { from: number; kept: number }>>;

const TEXT: Limits = {
  xs: { from: 32, kept: 24 },
  sm: { from: 62, kept: 58 },
  md: { from: 74, kept: 70 },
};

const IP_FIELD: Limits = {
  xs: { from: 20, kept: 10 },
  sm: { from: 40, kept: 25 },
  md: { from: 60, kept: 40 },
  lg: { from: 12, kept: 10 },
  xl: { from: 12, kept: 10 },
};

/** Shortens names so that they fit into the window. Use it in observer components. */
export function useAbbreviateText() {
  const breakpoint = useBreakpoint();
  return useMemo(
    () => ({
      getAbbreviateText: (text?: string) => abbreviate(text, TEXT[breakpoint]),
      getAbbreviateTextForIpField: (text?: string) => abbreviate(text, IP_FIELD[breakpoint]),
    }),
    [breakpoint],
  );
}

function abbreviate(text = "", limit?: { from: number; kept: number }): string {
  if (!limit || text.length < limit.from) {
    return text;
  }
  // Don't cut an emoji in half, because the rest would be shown as a question mark.
  return `${text.slice(0, limit.kept).replace(/[\uD800-\uDBFF]$/, "")}...`;
}
