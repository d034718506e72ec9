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

/**
 * Returns a function that explains problems with biometrics and goes back to the biometric settings. For other errors,
 * such as a wrong code, it only returns `false`.
 */
export function useBiometricsErrorHandler(): (error: ErrorObject) => boolean {
  const { flashMessage } = useRoot();
  const appNavigation = useAppNavigation();
  return useCallback(
    (error) => {
      const message = explain(error);
      if (message) {
        flashMessage.showMessage({ ...message, variant: "danger" });
        appNavigation.backTo("PromptBiometricSettings");
      }
      return message !== undefined;
    },
    [flashMessage, appNavigation],
  );
}

function explain(error: ErrorObject): FlashMessageOptions | undefined {
  if (getErrorCode(error) === CommonErrorCode.BiometryAlreadySet) {
    // Another account uses the biometrics of this device.
    return {
      title: COMMON_ERROR_TO_LOCALE[CommonErrorCode.BiometryAlreadySet] ?? "",
      link: urlLinks.biometryNotSetFaq,
    };
  }
  // The phone couldn't provide a key, for example because its face recognition isn't secure enough.
  return error.kind === BIOMETRICS_ERROR
    ? { title: "biometricsError.setUp", onPress: openSystemSettings }
    : undefined;
}
