export enum OSKind {
  Windows,
  Linux,
  MacOS,
  Android,
  IOs,
  Unknown,
}

/** The app in a browser stands in for the phone app and reports what that reports. */
export function getOSKind(): OSKind {
  return OSKind.Android;
}

/** The system below a browser. The phone app has none. */
export function getWebOsKind(): OSKind {
  return OSKind.Unknown;
}

/** Whether the app is a web page on a phone. */
export const IS_MOBILE_WEB = false;
