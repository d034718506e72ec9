import { formatCryptoValue, sanitizeNumberInput, toFiniteBigNumber } from "common";

type Decimal = string | null | undefined;

/**
 * Whether the user has typed a second decimal separator, as in "1.234,". The field doesn't group digits, so this is a
 * typing error and doesn't mean 1234.
 */
export function isSecondDecimalSeparator(typed: string, before: string): boolean {
  return /[.,]/.test(before) && typed.replace(/,/g, ".") === `${before.replace(",", ".")}.`;
}

/** Cleans up the text that the user has typed into the field. Returns `undefined` if it isn't an amount. */
export function cleanDecimalText(typed: string, fractionDigits?: number): string | undefined {
  const text = sanitizeNumberInput(typed);
  if (text === "" && typed.trim() !== "") {
    return undefined;
  }
  const [, whole, fraction] = /(\d+)[.,](\d+)/.exec(text) ?? [];
  return whole === undefined || fraction === undefined
    ? text
    : `${whole}.${fraction.slice(0, fractionDigits)}`;
}

/**
 * Returns the text as a decimal number, or `undefined` if it isn't a number, such as "12,". But "5." becomes "5",
 * because the user may have just deleted the last digit of "5.2".
 */
export function parseDecimalText(text: string): string | undefined {
  return toFiniteBigNumber(text) && text.replace(/\.$/, "");
}

export function isSameDecimal(text: string, value: Decimal): boolean {
  const number = toFiniteBigNumber(text);
  return value == null ? number === undefined : (number?.eq(value) ?? false);
}

export function formatDecimal(value: Decimal, fractionDigits?: number): string {
  return value == null ? "" : formatCryptoValue(value, fractionDigits);
}
