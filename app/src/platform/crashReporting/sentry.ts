import * as Sentry from "@sentry/react-native";
import type { CrashReporting } from "./CrashReporting";
import { maskBreadcrumb, maskReport } from "./masking";

/** Reports leave the phone without anything that could sign in, confirm or tell a PIN. */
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
