/** Only phones report. */
export { consoleReporting as sentry } from "./consoleReporting";
