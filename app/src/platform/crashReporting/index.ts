import { UniversalDeviceInfoImpl } from "core";
import { buildSettings } from "../buildSettings";
import type { CrashReportingConfig } from "./CrashReporting";
import { consoleCrashReporting } from "./consoleCrashReporting";
import { sentry } from "./sentry";

export const config: CrashReportingConfig = {
  dsn: buildSettings.sentryDsn,
  release: new UniversalDeviceInfoImpl().getAppVersionWithBuildNumber(),
};

/** Reports errors to Sentry, or only to the console if crash reporting is off. */
export const Sentry = config.dsn === undefined ? consoleCrashReporting : sentry;

/** For the developer tools. Crashes the app to check that crash reports arrive. */
export class MobileManualTestHelperImpl {
  nativeCrash(): void {
    Sentry.nativeCrash();
  }
}
