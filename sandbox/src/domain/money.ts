import type { DecimalText } from "api";
import BigNumber from "bignumber.js";

// Use a separate copy of the library, because in tests the app runs in the same process and changes the library's
// settings.
const Decimal = BigNumber.clone({ DECIMAL_PLACES: 30, ROUNDING_MODE: BigNumber.ROUND_DOWN });

export function decimal(value: BigNumber.Value): BigNumber {
  return new Decimal(value);
}

/** Formats a number with all its digits and without an exponent. */
export function decimalText(value: BigNumber.Value): DecimalText {
  const exact = decimal(value);
  return exact.isZero() ? "0" : exact.toFixed();
}

export function roundDown(value: BigNumber.Value, decimals: number): DecimalText {
  return decimalText(decimal(value).decimalPlaces(decimals, Decimal.ROUND_DOWN));
}

export function roundUp(value: BigNumber.Value, decimals: number): DecimalText {
  return decimalText(decimal(value).decimalPlaces(decimals, Decimal.ROUND_UP));
}

export function add(a: DecimalText, b: DecimalText): DecimalText {
  return decimalText(decimal(a).plus(b));
}

export function subtract(a: DecimalText, b: DecimalText): DecimalText {
  return decimalText(decimal(a).minus(b));
}

export function isLargerAmount(a: DecimalText, b: DecimalText): boolean {
  return decimal(a).isGreaterThan(b);
}
