/*
 * Describes the phone for a session. A system version or model name that `expo-device` reports as
 * `null` becomes `undefined`.
 */
import type { SessionContext } from "api";
import type { SessionContextProvider } from "core";
import { modelName, osVersion } from "expo-device";

export class MobileSessionContextProviderImpl implements SessionContextProvider {
  getContext(): SessionContext {
    return {
      platform: "ANDROID",
      platform_version: osVersion ?? undefined,
      device_name: modelName ?? undefined,
    };
  }
}
