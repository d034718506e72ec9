import type { DeviceInfo } from "./DeviceInfo";

/**
 * Provides the app's id and version to code that can't wait for the platform's `DeviceInfo`, such as crash reporting.
 * The build number isn't known here.
 */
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
