import type { SessionContext } from "api";

/** The platforms that a session can run on, as the server names them. */
export const PlatformType = {
  IOS: "IOS",
  ANDROID: "ANDROID",
  WEB: "WEB",
  CHROME: "CHROME",
  TELEGRAM: "TELEGRAM",
  UNKNOWN: "UNKNOWN",
} as const satisfies { [P in SessionContext["platform"]]: P };
export type PlatformType = SessionContext["platform"];

export function osToPlatformType(os: string): PlatformType {
  switch (os) {
    case "ios":
      return PlatformType.IOS;
    case "android":
      return PlatformType.ANDROID;
    case "web":
      return PlatformType.WEB;
    default:
      return PlatformType.UNKNOWN;
  }
}
