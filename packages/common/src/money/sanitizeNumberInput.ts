const GROUPED = /^[1-9]\d{0,2}(?:(?:,\d{3}){2,}|(?:\.\d{3}){2,})$/;
const GROUPED_WITH_FRACTION = /^[1-9]\d{0,2}(?:(?:,\d{3})+\.|(?:\.\d{3})+,)\d*$/;

/**
 * Cleans what the user typed or pasted as an amount. Gives "" for what holds none, such as "1e5": the field
 * then keeps what it had. The amount never becomes larger than it reads.
 */
export function sanitizeNumberInput(text: string): string {
  const [, ...laterDigits] = text.match(/\d+/g) ?? [];
  const gaps = text.split(/\d+/).slice(1, -1);
  if (
    !gaps.every(
      (gap, index) => /^[.,]+$/.test(gap) || (/^[\s'’]$/.test(gap) && laterDigits[index]?.length === 3),
    )
  ) {
    return "";
  }
  // ".5" is no number to a server, and ",5" none to us.
  const number = text.replace(/[^\d.,]/g, "").replace(/^(?=[.,]+\d)/, "0");
  if (GROUPED.test(number)) {
    return dropSeparators(number);
  }
  const decimalSign = GROUPED_WITH_FRACTION.test(number)
    ? Math.max(number.lastIndexOf("."), number.lastIndexOf(","))
    : number.search(/[.,]/);
  return decimalSign < 0
    ? number
    : dropSeparators(number.slice(0, decimalSign)) +
        number.charAt(decimalSign) +
        dropSeparators(number.slice(decimalSign + 1));
}

function dropSeparators(text: string): string {
  return text.replace(/[.,]/g, "");
}
