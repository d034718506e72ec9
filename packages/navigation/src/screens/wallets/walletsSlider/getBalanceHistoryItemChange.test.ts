/*
 * Checks the relative loss for short balance histories. From 100 to 120 it is (100 - 120) / 100 =
 * -0.2.
 */
import { expect, it } from "vitest";
import { getBalanceHistoryItemChange } from "./getBalanceHistoryItemChange";

it.each([
  [[], 0],
  [[100], 0],
  [[100, 120], -0.2],
  [[100, 150, 80], 0.2],
  [[100, 0], 1],
  [[0, 0, 50], 0],
  [[0, 50, 75], -0.5],
  [[0, 0], 0],
])("returns the relative loss for the balances %j: %d", (amounts, loss) => {
  expect(getBalanceHistoryItemChange(amounts.map((amount) => ({ amount })))).toBe(loss);
});
