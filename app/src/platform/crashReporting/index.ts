import { UniversalDeviceInfoImpl } from "core";
import { buildSettings } from "../buildSettings";
import type { CrashReportingConfig } from "./CrashReporting";
import { consoleCrashReporting } from "./consoleCrashReporting";
import { sentry } from "./sentry";

export const config: CrashReportingConfig = {
  dsn: buildSettings.sentryDsn,
  release: new UniversalDeviceInfoImpl().getAppVersionWithBuildNumber(),
};

/** All crash reports and messages go through this object. */
export const Sentry = config.dsn === undefined ? consoleCrashReporting : sentry;

/** For the developer tools. Crashes the app to check that crash reports arrive. */
export class MobileManualTestHelperImpl {
  nativeCrash(): void {
    Sentry.nativeCrash();
  }
}
