import type { CrashReporting } from "./CrashReporting";

/** For builds without crash reporting. It shows the reports to developers in the console. */
export const consoleReporting: CrashReporting = {
  init: () => console.info("Crash reporting is off: TOVRIN_WALLET_SENTRY_DSN_ANDROID is not set."),
  wrap: (component) => component,
  captureException: (error) => console.error(error),
  captureMessage: (text) => console.info(text),
  nativeCrash() {
    throw new Error("Crash");
  },
};
