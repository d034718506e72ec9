export enum OSKind {
  Windows,
  Linux,
  MacOS,
  Android,
  IOs,
  Unknown,
}

/** Returns Android even in a browser, because the browser build simulates the phone app. */
export function getOSKind(): OSKind {
  return OSKind.Android;
}

/** The operating system that a web app's browser runs on. Unknown here, because this is a phone app. */
export function getWebOsKind(): OSKind {
  return OSKind.Unknown;
}

/** Whether the app is a web page on a phone. */
export const IS_MOBILE_WEB = false;
