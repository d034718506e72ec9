import * as Sentry from "@sentry/react-native";
import type { CrashReporting } from "./CrashReporting";
import { maskBreadcrumb, maskReport } from "./maskReport";

/**
 * Sends crash reports to Sentry. Before that, masks PINs, credentials, and codes that could be used to sign in or to
 * confirm something.
 */
export const sentry: CrashReporting = {
  init: (config) =>
    Sentry.init({
      ...config,
      sendDefaultPii: false,
      beforeSend: maskReport,
      beforeBreadcrumb: maskBreadcrumb,
    }),
  wrap: (component) => Sentry.wrap(component as Parameters<typeof Sentry.wrap>[0]),
  captureException: Sentry.captureException,
  captureMessage: (text) => Sentry.captureMessage(text),
  nativeCrash: Sentry.nativeCrash,
};
