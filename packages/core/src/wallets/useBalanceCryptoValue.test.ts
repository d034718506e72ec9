/*
 * Checks that decimals give way to the limit of 16 characters: 15 integer digits leave no room for
 * any.
 */
import { expect, it } from "vitest";
import { useBalanceCryptoValue } from "./useBalanceCryptoValue";

it.each([
  ["123456789012345.5", "123456789012345"],
  ["12345678901234.567", "12345678901234.5"],
  ["0.123456789", "0.12345678"],
  [0, "0"],
])("formats %s as %s where there is little space", (value, text) => {
  expect(useBalanceCryptoValue(value, 8)).toBe(text);
});
