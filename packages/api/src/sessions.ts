import type { Id, IsoTime } from "./values";

export type PlatformType = "IOS" | "ANDROID" | "WEB" | "CHROME" | "TELEGRAM" | "UNKNOWN";

/** The device, as the app tells it with each REST call of the sign-in. */
export interface SessionContext {
  platform: PlatformType;
  platform_version?: string;
  device_name?: string;
  /** This and what follows: of the platforms WEB, CHROME and TELEGRAM. */
  browser?: string;
  browser_version?: string;
  browser_os?: string;
}

export interface SessionRecord {
  id: Id;
  /** As it was at the sign-in. */
  device_info: SessionContext;
  ip: string;
  /** "" when unknown. */
  city: string;
  /** When the user signed in. */
  created_at: IsoTime;
  /** To the app the first two are the same. */
  status: "active" | "ended" | "blocked";
  is_current_session: boolean;
  /** The app is connected there now. */
  has_active_connection: boolean;
}

export const IpType = { Blocked: "black", Allowed: "white" } as const;
export type IpType = (typeof IpType)[keyof typeof IpType];

export interface IpInfo {
  id: Id;
  name: string;
  ip: string;
  created_at: IsoTime;
  type: IpType;
}
