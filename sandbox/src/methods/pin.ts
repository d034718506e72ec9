/*
 * Checks and changes an account's PIN. Both methods rely on checkPin, whose result is "not_set",
 * "right" or an object with the time of the next allowed attempt. Validation reports a wrong PIN
 * as a normal result, whereas changing the PIN fails with an error.
 */
import * as v from "valibot";
import { ApiError } from "../domain/ApiError";
import { checkPin } from "../domain/pin";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import type { Methods } from "./Method";
import { pin, text } from "./schemas";

export function requireCorrectPin(server: Server, account: AccountState, attempt: string): void {
  const check = checkPin(server, account, attempt);
  if (check === "not_set") {
    throw new ApiError("PinNotSet");
  }
  if (check !== "right") {
    const data = check.nextAttempt === null ? undefined : { next_allowed_attempt: check.nextAttempt };
    throw new ApiError("PinInvalid", "Wrong PIN", data);
  }
}

export const pinMethods: Methods<"accounts.pin.validate" | "accounts.pin.set"> = {
  "accounts.pin.validate": {
    params: v.object({ pin: text }),
    handle({ server, account }, { pin }) {
      const check = checkPin(server, account, pin);
      if (check === "not_set") {
        throw new ApiError("PinNotSet");
      }
      return {
        is_valid: check === "right",
        details: { next_allowed_attempt: check === "right" ? null : check.nextAttempt },
      };
    },
  },

  "accounts.pin.set": {
    params: v.object({ old_pin: text, pin }),
    // The old PIN may be any text, so a malformed one is handled as an attempt, while the new one
    // must have four digits.
    handle({ server, account }, params) {
      requireCorrectPin(server, account, params.old_pin);
      account.pin.value = params.pin;
      return {};
    },
  },
};
