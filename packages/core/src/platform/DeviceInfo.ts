export interface DeviceInfo {
  /** "com.tovrinwallet" */
  getBundleId(): string;
  /** "1.2.3" */
  getAppVersion(): string;
  /** "1.2.3 (45)" */
  getAppVersionWithBuildNumber(): string;
  isTablet(): boolean;
}
