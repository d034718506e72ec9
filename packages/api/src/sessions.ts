import type { OpaqueId, OpaqueTime } from "./values";

export type PlatformType = "IOS" | "ANDROID" | "WEB" | "CHROME" | "TELEGRAM" | "UNKNOWN";

/** Describes the device. The app sends it with every REST call of the sign-in. */
export interface SessionContext {
  platform: PlatformType;
  platform_version?: string;
  device_name?: string;
  /** Only the platforms WEB, CHROME and TELEGRAM send this and the next two members. */
  browser?: string;
  browser_version?: string;
  browser_os?: string;
}

export interface SessionRecord {
  id: OpaqueId;
  /** The device as it was when the user signed in. */
  device_info: SessionContext;
  ip: string;
  /** "" if unknown. */
  city: string;
  /** When the user signed in. */
  created_at: OpaqueTime;
  /** The app treats "active" and "ended" alike. */
  status: "active" | "ended" | "blocked";
  is_current_session: boolean;
  /** Whether the app is currently connected to the server in this session. */
  has_active_connection: boolean;
}

export const IpType = { Blocked: "black", Allowed: "white" } as const;
export type IpType = (typeof IpType)[keyof typeof IpType];

export interface IpInfo {
  id: OpaqueId;
  name: string;
  ip: string;
  created_at: OpaqueTime;
  type: IpType;
}
