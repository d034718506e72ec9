/*
 * Checks rounding and thresholds of the limit figures with tables of cases: the percentage left
 * with its colour, and the text for the remaining time.
 */
import { darkPalette } from "common/views";
import { expect, it } from "vitest";
import { computeRemainingLimitPercent, mapLimitValueToColor } from "./remainingLimit";
import { formatTimeLeft } from "./timeLeft";

it.each([
  [100, 50.5, 50, "success"],
  [100, 70, 30, "attention"],
  [100, 70.6, 29, "error"],
  [100, 98, 2, "error"],
  [100, 100, 1, "uiAdditional1"],
  [0, 0, 1, "uiAdditional1"],
  [100, 130, -30, "uiAdditional1"],
] as const)(
  "calculates how much of a limit is left, and its colour (limit: %s, used: %s, percent left: %s, colour: %s)",
  (total, used, percent, token) => {
    expect(computeRemainingLimitPercent(total, used)).toBe(percent);
    expect(mapLimitValueToColor({ palette: darkPalette }, percent)).toBe(darkPalette[token]);
  },
);

const MINUTE = 60_000;

// Units are cut, not rounded, so 119.9 minutes is still "1h".
it.each([
  [-5, "<1h"],
  [59, "<1h"],
  [60, "1h"],
  [119.9, "1h"],
  [2870, "47h"],
])("formats %s minutes as %s", (minutes, text) => {
  expect(formatTimeLeft(minutes * MINUTE, 60 * MINUTE, "h")).toBe(text);
});
