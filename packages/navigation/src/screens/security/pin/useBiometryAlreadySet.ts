/*
 * Gives a caller one function that deals with the error BiometryAlreadySet and ignores all others.
 */
import { CommonErrorCode } from "api";
import { COMMON_ERROR_TO_LOCALE, type ErrorObject, getErrorCode } from "common";
import { urlLinks, useRoot } from "core";
import { useCallback } from "react";
import { useWay } from "../../../way";

/** Another account has this device's finger. Tells so, and steps back to the switches. */
export function useBiometryAlreadySet(): (error: ErrorObject) => boolean {
  const { flashMessage } = useRoot();
  const way = useWay();
  return useCallback(
    (error) => {
      // The result tells the caller whether the error has been dealt with. For a wrong code it's
      // false, with no message shown, so the caller still has to report that error.
      const isSet = getErrorCode(error) === CommonErrorCode.BiometryAlreadySet;
      if (isSet) {
        flashMessage.showMessage({
          title: COMMON_ERROR_TO_LOCALE[CommonErrorCode.BiometryAlreadySet] ?? "",
          variant: "danger",
          link: urlLinks.biometryNotSetFaq,
        });
        way.backTo("PromptBiometricSettings");
      }
      return isSet;
    },
    [flashMessage, way],
  );
}
