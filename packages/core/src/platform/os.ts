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
