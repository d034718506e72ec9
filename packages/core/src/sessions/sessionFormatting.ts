/*
 * Turns session records from the server into the flat items that the session list shows.
 * `fromSession()` copies most fields and builds the two texts with helpers that leave out missing
 * parts, so no stray separators appear.
 */
import type { OpaqueId, OpaqueTime, SessionRecord } from "api";
import { PlatformType } from "./PlatformType";

export interface SessionListItem {
  id: OpaqueId;
  title: string;
  platform: PlatformType;
  hasActiveConnection: boolean;
  /**
   * The IP address and the city, joined by " - ". If one is missing, it's just the other, and if
   * both are, it's empty.
   */
  info: string;
  time: OpaqueTime;
  status: SessionRecord["status"];
}

export function fromSession(record: SessionRecord): SessionListItem {
  return {
    id: record.id,
    title: getSessionTitle(record),
    platform: record.device_info.platform,
    hasActiveConnection: record.has_active_connection,
    info: joinPresent([record.ip, record.city], " - "),
    time: record.created_at,
    status: record.status,
  };
}

/** For example "Pixel 7, Android 14" or "Chrome 120, Windows". */
export function getSessionTitle({ device_info: device }: Pick<SessionRecord, "device_info">): string {
  switch (device.platform) {
    case PlatformType.WEB:
    case PlatformType.TELEGRAM:
    case PlatformType.CHROME:
      return joinPresent([
        joinVersion(device.browser, device.browser_version),
        joinVersion(device.browser_os, device.platform_version),
      ]);
    case PlatformType.ANDROID:
      return joinPresent([device.device_name, joinVersion("Android", device.platform_version)]);
    case PlatformType.IOS:
      return joinPresent([device.device_name, joinVersion("Ios", device.platform_version)]);
    default:
      // The version is ignored here, and a missing name gives an empty title.
      return device.device_name ?? "";
  }
}

/**
 * Without a name the version is dropped too: "" and "1" give "", not "1".
 */
function joinVersion(name?: string, version?: string): string {
  return name ? joinPresent([name, version], " ") : "";
}

/**
 * Drops empty strings as well as undefined: ["", "Ios"] gives "Ios", without a leading comma.
 */
function joinPresent(parts: (string | undefined)[], separator = ", "): string {
  return parts.filter((part) => part).join(separator);
}
