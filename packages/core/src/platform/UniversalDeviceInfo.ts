import type { DeviceInfo } from "./DeviceInfo";

/** Facts about the app for code that runs before, or without, the device's own. */
export class UniversalDeviceInfoImpl implements Omit<DeviceInfo, "isTablet"> {
  getBundleId(): string {
    return "com.tovrinwallet";
  }

  getAppVersion(): string {
    // The bundler replaces this name by its value.
    return process.env.EXPO_PUBLIC_APP_VERSION ?? "";
  }

  getAppVersionWithBuildNumber(): string {
    return this.getAppVersion();
  }
}
