import BigNumber from "bignumber.js";
import { formatCryptoValue } from "common";

const MAX_LENGTH = 16;

/** Formats a crypto amount for narrow places, and cuts off decimals that don't fit. */
export function useBalanceCryptoValue(value: string | number | BigNumber, fractionDigits?: number): string {
  const text = new BigNumber(value).toFixed();
  const [integer = ""] = text.split(".");
  return integer.length + 1 >= MAX_LENGTH
    ? integer
    : formatCryptoValue(text, fractionDigits).slice(0, MAX_LENGTH);
}
