export interface DeviceInfo {
  /** Returns "com.tovrinwallet". */
  getBundleId(): string;
  /** For example "1.2.3". */
  getAppVersion(): string;
  /** For example "1.2.3 (45)". */
  getAppVersionWithBuildNumber(): string;
  isTablet(): boolean;
}
