/** Only phones send reports. */
export { consoleReporting as sentry } from "./consoleReporting";
