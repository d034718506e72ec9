/** The maximum number of decimals that users can type when they buy or request coins. Some currencies have more. */
export const MAX_FRACTION_DIGITS = 8;

const AMOUNT = new RegExp(`^[0-9]*[,.]?[0-9]{0,${MAX_FRACTION_DIGITS}}$`);

/** Replaces a decimal comma with a point. Returns `undefined` if the text isn't an amount, or has too many decimals. */
export function parseAmountInput(text: string): string | undefined {
  return AMOUNT.test(text) ? text.replace(",", ".") : undefined;
}
