/** Only phones send crash reports. Browsers log the errors to the console. */
export { consoleReporting as sentry } from "./consoleReporting";
