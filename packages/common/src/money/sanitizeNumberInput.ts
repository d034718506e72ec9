const GROUPED = /^[1-9]\d{0,2}(?:(?:,\d{3}){2,}|(?:\.\d{3}){2,})$/;
const GROUPED_WITH_FRACTION = /^[1-9]\d{0,2}(?:(?:,\d{3})+\.|(?:\.\d{3})+,)\d*$/;

/**
 * Cleans up an amount that the user has typed or pasted. If it's ambiguous, such as "1,234", the result is the smaller
 * amount. Returns "" for text that isn't an amount, such as "1e5".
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
  // Add a zero if the amount starts with a decimal separator, because the server rejects ".5", and the input field
  // can't read ",5".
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
