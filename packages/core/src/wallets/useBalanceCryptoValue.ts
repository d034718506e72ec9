import BigNumber from "bignumber.js";
import { formatCryptoValue } from "common";

const LONGEST = 16;

/** A crypto amount for narrow places. What would not fit behind the point is cut off. */
export function useBalanceCryptoValue(value: string | number | BigNumber, fractionDigits?: number): string {
  const text = new BigNumber(value).toFixed();
  const [integer = ""] = text.split(".");
  return integer.length + 1 >= LONGEST ? integer : formatCryptoValue(text, fractionDigits).slice(0, LONGEST);
}
