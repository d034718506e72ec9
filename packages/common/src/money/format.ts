import BigNumber from "bignumber.js";
import { formatBigNumber, type Numeric, toFiniteBigNumber } from "./numeric";

const INVALID_AMOUNT = "0";

export const MoneyStatic = {
  /** Multiplies exactly, without rounding. */
  convert(amount: Numeric, rate: Numeric): string {
    const product = toFiniteBigNumber(amount)?.times(toFiniteBigNumber(rate) ?? Number.NaN);
    return product?.isFinite() ? formatBigNumber(product) : INVALID_AMOUNT;
  },
};

/** Truncates and never rounds up, because the maximum amount must not exceed the balance. */
export function formatCryptoValue(value: Numeric, fractionDigits = 8): string {
  const number = toFiniteBigNumber(value);
  return number
    ? formatBigNumber(number.decimalPlaces(fractionDigits, BigNumber.ROUND_DOWN))
    : INVALID_AMOUNT;
}

export function formatFiatValue(value: Numeric): string {
  const number = toFiniteBigNumber(value);
  return number ? formatBigNumber(number, 2) : INVALID_AMOUNT;
}

/** Returns an amount with 2 decimals. Small amounts have up to 8, to show two significant digits, such as "0.00012". */
export function keepMeaningfulDigitsInFiat(value?: Numeric): string {
  if (value === undefined) {
    return "";
  }
  const number = toFiniteBigNumber(value);
  return number ? formatBigNumber(number, countFractionDigits(number)) : INVALID_AMOUNT;
}

export function formatExchangeRate(rate: Numeric): string {
  const number = toFiniteBigNumber(rate);
  return number ? formatBigNumber(number.precision(8)) : INVALID_AMOUNT;
}

/** Formats a rate for a graph, with more decimals if the rates in the graph are close together. */
export function currencyGraphFormatter(rate: number, minRate: number, maxRate: number): string {
  const number = toFiniteBigNumber(rate);
  const range = toFiniteBigNumber(maxRate)?.minus(minRate);
  return number
    ? formatBigNumber(number, countFractionDigits(range?.gt(0) ? range : number))
    : INVALID_AMOUNT;
}

/** Returns how many decimals are needed to show two significant digits, but at least 2 and at most 8. */
function countFractionDigits(number: BigNumber): number {
  // Round before reading the exponent. Otherwise, 0.0996 would appear as "0.100" instead of "0.10".
  const exponent = number.isZero() ? 0 : (number.precision(2).e ?? 0);
  return Math.min(Math.max(1 - exponent, 2), 8);
}
