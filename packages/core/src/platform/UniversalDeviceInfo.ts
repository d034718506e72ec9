import type { DeviceInfo } from "./DeviceInfo";

/** Information about the app for code that can't wait for the device's own `DeviceInfo`, or has none. */
export class UniversalDeviceInfoImpl implements Omit<DeviceInfo, "isTablet"> {
  getBundleId(): string {
    return "com.tovrinwallet";
  }

  getAppVersion(): string {
    // The bundler replaces this expression with its value.
    return process.env.EXPO_PUBLIC_APP_VERSION ?? "";
  }

  getAppVersionWithBuildNumber(): string {
    return this.getAppVersion();
  }
}
