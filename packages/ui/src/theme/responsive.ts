import { expr, LG_BREAKPOINT, MD_BREAKPOINT, SM_BREAKPOINT, XL_BREAKPOINT } from "common";
import { useRoot } from "core";
import { PixelRatio } from "react-native";

/** In milliseconds. */
export const FADE_DURATION = 300;

/** The space at the bottom of a screen or a dialog, in addition to the safe area. */
export const EXTRA_BOTTOM_OFFSET = 15;

export type Breakpoint = "xs" | "sm" | "md" | "lg" | "xl";

/** Widest first. */
const BREAKPOINTS = [
  ["xl", XL_BREAKPOINT],
  ["lg", LG_BREAKPOINT],
  ["md", MD_BREAKPOINT],
  ["sm", SM_BREAKPOINT],
] as const;

export function translateBreakpointToPixels(breakpoint: string): number {
  return BREAKPOINTS.find(([name]) => name === breakpoint)?.[1] ?? 0;
}

export function translatePixelsToBreakpoint(width: number): Breakpoint {
  return BREAKPOINTS.find(([, start]) => width >= start)?.[0] ?? "xs";
}

/**
 * Returns the breakpoint for the width of the window. Observer components that use this hook only re-render when the
 * breakpoint changes, and not for every pixel of a resize.
 */
export function useBreakpoint(): Breakpoint {
  const { windowDimensionsState } = useRoot();
  return expr(() => translatePixelsToBreakpoint(windowDimensionsState.window.width));
}

/** Whether the window is at least as wide as the breakpoint. The wide layout starts at "lg". */
export function useIsDimensions(breakpoint: Breakpoint): boolean {
  const { windowDimensionsState } = useRoot();
  return expr(() => windowDimensionsState.window.width >= translateBreakpointToPixels(breakpoint));
}

/** Scales a height with the user's font size, so that enlarged texts still fit. Never returns less than `height`. */
export function scaleHeightWithFont(height: number): number {
  return height * Math.max(1, PixelRatio.getFontScale());
}
