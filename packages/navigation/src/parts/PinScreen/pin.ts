import {
  type ErrorObject,
  fromISODateString,
  getFormattedTimeFromNow,
  isUtcDateAfterNow,
  toISODateString,
} from "common";
import type { PinError, Root } from "core";

/** Digits of a PIN. */
export const FULL_PIN_LENGTH = 4;

/** Milliseconds. So long the last dot is seen filled before anything happens. */
export const DELAY_FOR_VISIBLE_FULL_PIN = 500;

/** How long the user has to wait after too many wrong PINs. Nothing when he may try again. */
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
