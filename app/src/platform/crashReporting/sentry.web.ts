/** Only phones send crash reports. Browsers log the errors to the console. */
export { consoleCrashReporting as sentry } from "./consoleCrashReporting";
