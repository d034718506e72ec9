import { formatCryptoValue, readNumeric, sanitizeNumberInput } from "common";

type Decimal = string | null | undefined;

/** The field shows no groups: a second decimal sign is a slip of the finger, and must not turn "1.234" into a thousand. */
export function isSecondDecimalSeparator(typed: string, before: string): boolean {
  return /[.,]/.test(before) && typed.replace(/,/g, ".") === `${before.replace(",", ".")}.`;
}

/** The field's text after the user changed it to `typed`; nothing when that is no amount at all. */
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

/** A text that is still no number, such as "12,", stands for no value. "5." is what deleting leaves of "5.2". */
export function toDecimal(text: string): string | undefined {
  return readNumeric(text) && text.replace(/\.$/, "");
}

export function isSameDecimal(text: string, value: Decimal): boolean {
  const number = readNumeric(text);
  return value == null ? number === undefined : (number?.eq(value) ?? false);
}

export function formatDecimal(value: Decimal, fractionDigits?: number): string {
  return value == null ? "" : formatCryptoValue(value, fractionDigits);
}
