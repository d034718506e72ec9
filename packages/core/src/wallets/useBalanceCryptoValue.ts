import BigNumber from "bignumber.js";
import { formatCryptoValue } from "common";

const LONGEST = 16;

/** Formats a crypto amount for narrow places, and cuts off decimals that don't fit. */
export function useBalanceCryptoValue(value: string | number | BigNumber, fractionDigits?: number): string {
  const text = new BigNumber(value).toFixed();
  const [integer = ""] = text.split(".");
  return integer.length + 1 >= LONGEST ? integer : formatCryptoValue(text, fractionDigits).slice(0, LONGEST);
}
