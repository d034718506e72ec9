import type { Id, IsoTime } from "./values";

export type PlatformType = "IOS" | "ANDROID" | "WEB" | "CHROME" | "TELEGRAM" | "UNKNOWN";
export interface SessionContext {
  // all fields of the app's session context, spread into REST bodies; all but `platform` and `platform_version`
  platform: PlatformType;
  platform_version?: string;
  device_name?: string;
  browser?: string; // the three browser fields: platforms WEB, CHROME, TELEGRAM
  browser_version?: string;
  browser_os?: string;
}
export interface SessionRecord {
  id: Id;
  device_info: SessionContext; // as sent at sign-in; always present
  ip: string;
  city: string; // "" when unknown
  created_at: IsoTime; // sign-in time
  status: "active" | "ended" | "blocked"; // only "blocked" is singled out by the app; the others
  is_current_session: boolean;
  has_active_connection: boolean; // an authorised socket is open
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
