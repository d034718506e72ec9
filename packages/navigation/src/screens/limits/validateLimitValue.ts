/*
 * Compares a new daily or monthly limit with the opposite one, and maps a conflict to the key of
 * the text that explains it.
 */
import BigNumber from "bignumber.js";
import { type TextKey, WalletLimitPeriod } from "core";

export enum LimitValidationError {
  DailyLimitOverMonthly,
  MonthlyLimitOverDaily,
}

/**
 * Returns an error if the daily limit would be higher than the monthly limit. `value` is the new limit for `period`.
 */
export function validateLimitValue(
  period: WalletLimitPeriod,
  value: string,
  monthlyLimit?: string,
  dailyLimit?: string,
): LimitValidationError | undefined {
  const number = new BigNumber(value);
  // A missing or empty opposite limit skips the check, and equal limits pass. Against a monthly
  // limit of "100", a daily "100" gives no error and "101" gives `DailyLimitOverMonthly`.
  if (period === WalletLimitPeriod.Daily && monthlyLimit && number.gt(monthlyLimit)) {
    return LimitValidationError.DailyLimitOverMonthly;
  }
  if (period === WalletLimitPeriod.Monthly && dailyLimit && number.lt(dailyLimit)) {
    return LimitValidationError.MonthlyLimitOverDaily;
  }
  return undefined;
}

const TEXTS: Record<LimitValidationError, TextKey> = {
  [LimitValidationError.DailyLimitOverMonthly]: "limitsSettingsScreen.dailyError",
  [LimitValidationError.MonthlyLimitOverDaily]: "limitsSettingsScreen.montlyError",
};

export function mapValidateErrorToString(error: LimitValidationError | undefined): TextKey | undefined {
  // Compare with `undefined` explicitly. `DailyLimitOverMonthly` has the value 0, so a truthiness
  // test would drop its text.
  return error === undefined ? undefined : TEXTS[error];
}
