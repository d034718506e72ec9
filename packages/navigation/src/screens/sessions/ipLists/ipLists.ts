/*
 * Holds what differs between the allowed and the blocked IP addresses, so that one set of screens
 * can serve both. An IpType selects one of two constant records, whose texts are keys that still
 * have to be looked up in the table of the current language.
 */
import { IpType } from "api";
import type { ScreenName, TextKey, TextTable } from "core";

interface IpList {
  /**
   * If one of these screens is renamed in ScreenName, Extract drops it from the type, and the
   * constant below that still uses the old name no longer compiles.
   */
  screen: Extract<ScreenName, "ListAllowedIp" | "ListBlockedIp">;
  addresses: "white_ips" | "black_ips";
  title: TextKey;
  emptyTitle: TextKey;
  emptyText: TextKey;
  helpTestId: string;
  newTitle: TextKey;
  placeholder: TextKey;
  caution: TextKey;
  deleteTitle: TextKey;
  deleteText: TextKey;
}

const ALLOWED: IpList = {
  screen: "ListAllowedIp",
  addresses: "white_ips",
  title: "screenTitle.ipAllowList",
  emptyTitle: "allowedIpList.empty.title",
  emptyText: "allowedIpList.empty.description",
  helpTestId: "allowed_ip_faq_icon",
  newTitle: "lgSecureSettingsScreen.newAllowedIpsTitle",
  placeholder: "secureSettings.ipList.placeholderIpAllow",
  caution: "secureSettings.ipList.dangerAllowListText",
  deleteTitle: "deleteAllowedIpModal.title",
  deleteText: "deleteAllowedIpModal.text",
};

const BLOCKED: IpList = {
  screen: "ListBlockedIp",
  addresses: "black_ips",
  title: "screenTitle.ipBlockList",
  emptyTitle: "blockedIpList.empty.title",
  emptyText: "blockedIpList.empty.description",
  helpTestId: "blocked_ip_faq_icon",
  newTitle: "lgSecureSettingsScreen.newBlockedIps.new",
  placeholder: "secureSettings.ipList.placeholderIpBlock",
  caution: "secureSettings.ipList.dangerText",
  deleteTitle: "deleteBlockedIpModal.title",
  deleteText: "deleteBlockedIpModal.text",
};

/** Returns the texts and other details of one of the two lists. */
export function getIpListConfig(type: IpType): IpList {
  // Any type other than Allowed gets the blocked list, so a new member of IpType would silently
  // use its texts.
  return type === IpType.Allowed ? ALLOWED : BLOCKED;
}

/**
 * Takes an object with a type, so that the parameters of a screen can be passed as they are.
 */
export function getIpListTitle(strings: TextTable, { type }: { type: IpType }): string {
  return strings[getIpListConfig(type).title];
}
