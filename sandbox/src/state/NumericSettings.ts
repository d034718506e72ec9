/**
 * Defines the default time spans and thresholds, and reads replacements for them from the
 * environment. The keys of the defaults decide which variables are looked up, so a new setting can
 * be overridden without further code.
 */
const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** Lifetimes and delays in milliseconds, and thresholds. */
export const DEFAULT_NUMERIC_SETTINGS = {
  multiFactorTokenLife: 15 * MINUTE,
  accessTokenLife: 30 * MINUTE,
  refreshTokenLife: 30 * DAY,
  pinAttempts: 5,
  pinLock: 5 * MINUTE,
  telegramCodeThrottle: MINUTE,
  telegramCodeLife: 5 * MINUTE,
  timeTolerance: 5 * MINUTE,
  biometricPayloadLife: 5 * MINUTE,
  quoteLife: MINUTE,
  unconfirmedWithdrawalLife: 15 * MINUTE,
  statementTokenLife: HOUR,
  withdrawalUntilPending: 2 * SECOND,
  freeWithdrawalUntilPending: 20 * SECOND,
  withdrawalUntilCompleted: 5 * SECOND,
  limitChangeDelay: 2 * DAY,
  liveRatesInterval: 3 * SECOND,
};
export type NumericSettings = typeof DEFAULT_NUMERIC_SETTINGS;

/** Reads settings from environment variables, such as SANDBOX_PIN_LOCK=1000 for `pinLock`. */
export function readNumericSettings(
  environment: Record<string, string | undefined>,
): Partial<NumericSettings> {
  const given = Object.keys(DEFAULT_NUMERIC_SETTINGS).flatMap((name) => {
    // Puts an underscore before each capital letter, so `pinLock` becomes "pin_Lock" and then
    // SANDBOX_PIN_LOCK.
    const text = environment[`SANDBOX_${name.replace(/[A-Z]/g, "_$&").toUpperCase()}`];
    // Leaves out a setting that is absent or not a number, such as "abc".
    return text === undefined || Number.isNaN(Number(text)) ? [] : [[name, Number(text)]];
  });
  // Contains only the settings that were given, so the caller has to combine it with the defaults.
  return Object.fromEntries(given);
}
