import type { Wallet } from "api";
import BigNumber from "bignumber.js";
import { formatBigNumber, type Numeric, readNumeric } from "./numeric";

const ZERO = new BigNumber(0);

/**
 * Returns the amount that the wallet's balance and its remaining limit allow. A limit of 0 allows nothing, and
 * `undefined` means no limit.
 */
function getAvailable({ total }: Wallet, remainingLimit?: Numeric): BigNumber {
  const balance = readNumeric(total) ?? ZERO;
  const limit = remainingLimit === undefined ? balance : (readNumeric(remainingLimit) ?? balance);
  return BigNumber.max(BigNumber.min(balance, limit), ZERO);
}

export function getMaxAmountForWithdrawal(
  wallet: Wallet,
  remainingLimit?: Numeric,
  fee: Numeric = 0,
): string {
  const available = getAvailable(wallet, remainingLimit);
  return formatBigNumber(BigNumber.max(available.minus(readNumeric(fee) ?? ZERO), ZERO));
}

export function getMaxAmountForExchange(wallet: Wallet, remainingLimit?: Numeric): string {
  return formatBigNumber(getAvailable(wallet, remainingLimit));
}

export function isMinFeeMoreThanAvailableMax(
  wallet: Wallet,
  remainingLimit?: Numeric,
  minFee: Numeric = 0,
): boolean {
  return readNumeric(minFee)?.gt(getAvailable(wallet, remainingLimit)) ?? false;
}

/** Whether the maximum amount is set by the limit and not by the balance. */
export function maxAmountRestrictedByLimit({ total }: Wallet, remainingLimit?: Numeric): boolean {
  return remainingLimit !== undefined && (readNumeric(remainingLimit)?.lt(total) ?? false);
}

export function isEnoughMoneyForSendOrExchange({ total }: Wallet): boolean {
  return readNumeric(total)?.gt(ZERO) ?? false;
}
