import { CommonErrorCode } from "api";
import {
  BIOMETRICS_ERROR,
  COMMON_ERROR_TO_LOCALE,
  type ErrorObject,
  type FlashMessageOptions,
  getErrorCode,
} from "common";
import { openSystemSettings } from "common/views";
import { urlLinks, useRoot } from "core";
import { useCallback } from "react";
import { useAppNavigation } from "../../../appNavigation";

/** Tells why this device's finger can't be used, whatever PIN or code was typed, and steps back to the switches. */
export function useBiometricsErrorHandler(): (error: ErrorObject) => boolean {
  const { flashMessage } = useRoot();
  const way = useAppNavigation();
  return useCallback(
    (error) => {
      const message = explain(error);
      if (message) {
        flashMessage.showMessage({ ...message, variant: "danger" });
        way.backTo("PromptBiometricSettings");
      }
      return message !== undefined;
    },
    [flashMessage, way],
  );
}

function explain(error: ErrorObject): FlashMessageOptions | undefined {
  if (getErrorCode(error) === CommonErrorCode.BiometryAlreadySet) {
    // Another account has it.
    return {
      title: COMMON_ERROR_TO_LOCALE[CommonErrorCode.BiometryAlreadySet] ?? "",
      link: urlLinks.biometryNotSetFaq,
    };
  }
  // Phones make no key for a face that they know only roughly.
  return error.kind === BIOMETRICS_ERROR
    ? { title: "biometricsError.setUp", onPress: openSystemSettings }
    : undefined;
}
