import type { Wallet } from "api";
import BigNumber from "bignumber.js";
import { formatBigNumber, type Numeric, toFiniteBigNumber } from "./numeric";

const ZERO = new BigNumber(0);

/**
 * Returns the amount that the wallet's balance and its remaining limit allow. A limit of 0 allows nothing, and
 * `undefined` means no limit.
 */
function getAvailable({ total }: Wallet, remainingLimit?: Numeric): BigNumber {
  const balance = toFiniteBigNumber(total) ?? ZERO;
  const limit = remainingLimit === undefined ? balance : (toFiniteBigNumber(remainingLimit) ?? balance);
  return BigNumber.max(BigNumber.min(balance, limit), ZERO);
}

export function getMaxAmountForWithdrawal(
  wallet: Wallet,
  remainingLimit?: Numeric,
  fee: Numeric = 0,
): string {
  const available = getAvailable(wallet, remainingLimit);
  return formatBigNumber(BigNumber.max(available.minus(toFiniteBigNumber(fee) ?? ZERO), ZERO));
}

export function getMaxAmountForExchange(wallet: Wallet, remainingLimit?: Numeric): string {
  return formatBigNumber(getAvailable(wallet, remainingLimit));
}

export function isMinFeeMoreThanAvailableMax(
  wallet: Wallet,
  remainingLimit?: Numeric,
  minFee: Numeric = 0,
): boolean {
  return toFiniteBigNumber(minFee)?.gt(getAvailable(wallet, remainingLimit)) ?? false;
}

/** Whether the maximum amount is set by the limit and not by the balance. */
export function maxAmountRestrictedByLimit({ total }: Wallet, remainingLimit?: Numeric): boolean {
  return remainingLimit !== undefined && (toFiniteBigNumber(remainingLimit)?.lt(total) ?? false);
}

export function isEnoughMoneyForSendOrExchange({ total }: Wallet): boolean {
  return toFiniteBigNumber(total)?.gt(ZERO) ?? false;
}
