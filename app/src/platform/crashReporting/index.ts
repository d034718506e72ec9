import { UniversalDeviceInfoImpl } from "core";
import { buildSettings } from "../buildSettings";
import type { CrashReportingConfig } from "./CrashReporting";
import { consoleReporting } from "./consoleReporting";
import { sentry } from "./sentry";

export const config: CrashReportingConfig = {
  dsn: buildSettings.sentryDsn,
  release: new UniversalDeviceInfoImpl().getAppVersionWithBuildNumber(),
};

/** Everything that the app reports goes through here. */
export const Sentry = config.dsn === undefined ? consoleReporting : sentry;

/** For the developer panel: proves that crashes arrive. */
export class MobileManualTestHelperImpl {
  nativeCrash(): void {
    Sentry.nativeCrash();
  }
}
