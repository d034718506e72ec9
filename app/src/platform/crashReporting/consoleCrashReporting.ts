import type { CrashReporting } from "./CrashReporting";

/** Shows crash reports in the console. Used by browsers, and by phone builds without a crash reporting service. */
export const consoleCrashReporting: CrashReporting = {
  init: () =>
    console.info(
      "Crash reporting is off. It only works in Android builds with TOVRIN_WALLET_SENTRY_DSN_ANDROID.",
    ),
  wrap: (component) => component,
  captureException: (error) => console.error(error),
  captureMessage: (text) => console.info(text),
  nativeCrash() {
    throw new Error("Crash");
  },
};
