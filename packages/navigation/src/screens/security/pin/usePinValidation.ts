/*
 * Checks a PIN on the server without changing anything on this screen.
 */
import { type Either, type ErrorObject, error, success } from "common";
import { createPinInvalidError, type PinError, useRoot } from "core";
import { useCallback } from "react";

/** Returns a function that asks the server whether a PIN is correct. */
export function usePinValidation(): (pin: string) => Promise<Either<void, ErrorObject | PinError>> {
  const { tovrinWalletJsonRpcClient } = useRoot();
  return useCallback(
    async (pin) => {
      const answer = await tovrinWalletJsonRpcClient.call("accounts.pin.validate", { pin });
      if (!answer.success) {
        // A failed call keeps its own error, so callers can tell it from a wrong PIN, which
        // becomes a PinError with the time of the next allowed attempt.
        return answer;
      }
      const { is_valid, details } = answer.right;
      return is_valid ? success() : error(createPinInvalidError(details.next_allowed_attempt));
    },
    [tovrinWalletJsonRpcClient],
  );
}
