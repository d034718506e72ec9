/*
 * Reads the app's version from the Expo configuration, and the type of the device from
 * `expo-device`.
 */
import type { DeviceInfo } from "core";
import Constants from "expo-constants";
import { DeviceType, deviceType } from "expo-device";

export class MobileDeviceInfoImpl implements DeviceInfo {
  getBundleId(): string {
    return "com.tovrinwallet";
  }

  getAppVersion(): string {
    return Constants.expoConfig?.version ?? "";
  }

  getAppVersionWithBuildNumber(): string {
    // For example, version "2.4.0" with code 57 gives "2.4.0 (57)". Without a code, the number is
    // 1.
    return `${this.getAppVersion()} (${Constants.expoConfig?.android?.versionCode ?? 1})`;
  }

  isTablet(): boolean {
    return deviceType === DeviceType.TABLET;
  }
}
