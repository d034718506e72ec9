/*
 * Combines the app's version with the platform of the current session, and reads both anew at each
 * call. The platform decides which optional field is set: phones have `osVersion`, browsers have
 * `userAgent`, and others have neither.
 */
import type { DeviceInfo, SessionContextProvider } from "core";

/** Describes the app and the platform that it runs on. */
export interface ClientMeta {
  appVersion: string;
  platformName: string;
  osVersion?: string;
  userAgent?: string;
}

export class ClientMetaProviderImpl {
  constructor(
    private readonly root: {
      readonly deviceInfo: DeviceInfo;
      readonly sessionContextProvider: SessionContextProvider;
    },
  ) {}

  getClientMeta(): ClientMeta {
    const appVersion = this.root.deviceInfo.getAppVersionWithBuildNumber();
    const { platform, platform_version } = this.root.sessionContextProvider.getContext();
    const platformName = platform.toLowerCase();
    switch (platform) {
      case "ANDROID":
      case "IOS":
        return { appVersion, platformName, osVersion: platform_version ?? "unknown" };
      case "WEB":
      case "CHROME":
        return { appVersion, platformName, userAgent: navigator.userAgent };
      default:
        // For example, "TELEGRAM" is reported as "unknown", and its `platform_version` is left
        // out.
        return { appVersion, platformName: "unknown" };
    }
  }
}
