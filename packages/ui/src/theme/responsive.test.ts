/*
 * Checks that widths and breakpoints translate into each other consistently, above all one pixel
 * below a limit and exactly on it.
 */
import { LG_BREAKPOINT, XL_BREAKPOINT } from "common";
import { expect, it } from "vitest";
import { translateBreakpointToPixels, translatePixelsToBreakpoint, XL_CONTAINER_WIDTH } from ".";

it.each([
  [0, "xs"],
  [390, "xs"],
  [LG_BREAKPOINT - 1, "md"],
  [LG_BREAKPOINT, "lg"],
  [XL_BREAKPOINT - 1, "lg"],
  [XL_BREAKPOINT, "xl"],
])("assigns a window that is %i pixels wide to the breakpoint %s", (width, name) => {
  expect(translatePixelsToBreakpoint(width)).toBe(name);
  expect(translateBreakpointToPixels(name)).toBeLessThanOrEqual(width);
});

it("uses a fixed content width only in windows that are wide enough for it", () => {
  // Otherwise, a window that has just reached "xl" would be narrower than its content.
  expect(XL_BREAKPOINT).toBeGreaterThanOrEqual(XL_CONTAINER_WIDTH);
});
