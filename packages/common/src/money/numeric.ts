import BigNumber from "bignumber.js";

export type Numeric = string | number | BigNumber;

const settings: BigNumber.Config = {
  EXPONENTIAL_AT: 1e9,
  DECIMAL_PLACES: 30,
  ROUNDING_MODE: BigNumber.ROUND_HALF_UP,
  // Limit the exponent. Otherwise, "1e999999999" would be written out with all its zeros.
  RANGE: 1000,
  // Text that isn't a number becomes NaN. In strict mode, BigNumber would throw an error while a view renders.
  STRICT: false,
};

export function configureBigNumber(): void {
  BigNumber.config(settings);
}

// A separate class, so that these settings apply even if nothing has called `configureBigNumber`.
const Decimal = BigNumber.clone(settings);

export function toFiniteBigNumber(value: Numeric): BigNumber | undefined {
  const number = new Decimal(value);
  return number.isFinite() ? number : undefined;
}

/** Longer than any real amount. */
const MAX_LENGTH = 40;
const POSITIVE_DECIMAL = /^\+?(?:\d+(?:\.\d*)?|\.\d+)(?:e[+-]?\d{1,2})?$/i;

/** Reads a number from an untrusted source, such as a link. Converts "1e3" to "1000". */
export function readPositiveDecimal(text: string | null | undefined): string | undefined {
  if (!text || text.length > MAX_LENGTH || !POSITIVE_DECIMAL.test(text)) {
    return undefined;
  }
  const plain = /^[\d.]+$/.test(text) ? text : new Decimal(text).toFixed();
  return plain.length > MAX_LENGTH ? undefined : plain;
}

/** Never writes an exponent or "-0". Keeps all decimals unless `fractionDigits` is set. */
export function formatBigNumber(number: BigNumber, fractionDigits?: number): string {
  const rounded = fractionDigits === undefined ? number : number.decimalPlaces(fractionDigits);
  const unsigned = rounded.isZero() ? rounded.abs() : rounded;
  return fractionDigits === undefined ? unsigned.toFixed() : unsigned.toFixed(fractionDigits);
}
