import BigNumber from "bignumber.js";

export type Numeric = string | number | BigNumber;

const settings: BigNumber.Config = {
  EXPONENTIAL_AT: 1e9,
  DECIMAL_PLACES: 30,
  ROUNDING_MODE: BigNumber.ROUND_HALF_UP,
  // Amounts come from links too, and "1e999999999" would be written out with all its zeros.
  RANGE: 1000,
  // A text that is no number gives NaN. Otherwise it would throw in the middle of a view.
  STRICT: false,
};

export function configureBigNumber(): void {
  BigNumber.config(settings);
}

// Amounts are read alike where nothing called `configureBigNumber`.
const Decimal = BigNumber.clone(settings);

export function readNumeric(value: Numeric): BigNumber | undefined {
  const number = new Decimal(value);
  return number.isFinite() ? number : undefined;
}

/** Far above any amount there is. */
const MOST_CHARACTERS = 40;
const POSITIVE_DECIMAL = /^\+?(?:\d+(?:\.\d*)?|\.\d+)(?:e[+-]?\d{1,2})?$/i;

/** Reads a number that others wrote, as in a link. One with an exponent is written out. */
export function readPositiveDecimal(text: string | null | undefined): string | undefined {
  if (!text || text.length > MOST_CHARACTERS || !POSITIVE_DECIMAL.test(text)) {
    return undefined;
  }
  const plain = /^[\d.]+$/.test(text) ? text : new Decimal(text).toFixed();
  return plain.length > MOST_CHARACTERS ? undefined : plain;
}

/** Without exponent and without "-0". All decimals unless `fractionDigits` fixes their count. */
export function writeNumeric(number: BigNumber, fractionDigits?: number): string {
  const rounded = fractionDigits === undefined ? number : number.decimalPlaces(fractionDigits);
  const unsigned = rounded.isZero() ? rounded.abs() : rounded;
  return fractionDigits === undefined ? unsigned.toFixed() : unsigned.toFixed(fractionDigits);
}
