import {
  type ErrorObject,
  fromISODateString,
  getFormattedTimeFromNow,
  isUtcDateAfterNow,
  toISODateString,
} from "common";
import type { PinError, Root } from "core";

export const FULL_PIN_LENGTH = 4;

/** Milliseconds for which the last dot stays visible before anything else happens. */
export const DELAY_FOR_VISIBLE_FULL_PIN = 500;

/**
 * Returns a text that says how long the user has to wait after too many wrong PINs, or `undefined` if they can try
 * again.
 */
export function getLockoutText(
  {
    authHelper,
    localization,
    userPreferenceState,
  }: Pick<Root, "authHelper" | "localization" | "userPreferenceState">,
  error: PinError | ErrorObject,
): string | undefined {
  const serverTime = "nextAllowedAttempt" in error ? error.nextAllowedAttempt : undefined;
  const nextAttempt = serverTime && toISODateString(fromISODateString(serverTime) - authHelper.clockDistance);
  return nextAttempt !== undefined && isUtcDateAfterNow(nextAttempt)
    ? localization.executeTemplate("checkPinScreen.tooManyAttempsError", {
        interval: getFormattedTimeFromNow(nextAttempt, userPreferenceState.languageCode),
      })
    : undefined;
}
