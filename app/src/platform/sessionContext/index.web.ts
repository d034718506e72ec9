/*
 * Describes each browser session with the same fixed values, those of an Android 16 device.
 */
import type { SessionContext } from "api";
import type { SessionContextProvider } from "core";

export class MobileSessionContextProviderImpl implements SessionContextProvider {
  getContext(): SessionContext {
    return { platform: "ANDROID", platform_version: "16", device_name: "Browser" };
  }
}
