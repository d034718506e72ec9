/*
 * Declares the routes for sessions and for the allowed and blocked IP lists. Adding, updating and
 * deleting an address each have a prompt and a one-time code step, which share the parameter
 * constants. The `type` parameter ties them to one of the two lists: `getIpListScreen` uses it to
 * pick the screen below.
 */
import { IpType } from "api";
import type { RouteTable } from "../RouteDefinition";
import { nonEmptyText, oneOf, personal, recordId, required } from "../routeParams";

/**
 * Identifies an existing entry, so updating and deleting need it, while the two steps for adding
 * an address don't have it.
 */
const id = required(recordId("id"));
/**
 * The code step for deletion leaves the address out and works from `id` and `type` alone.
 */
const ip = personal(required(nonEmptyText("ip")));
const name = personal(required(nonEmptyText("n")));
/**
 * Every route that uses `getIpListScreen` must include this parameter, or the blocked list would
 * be chosen for allowed addresses too.
 */
const type = required(oneOf("type", [IpType.Allowed, IpType.Blocked], IpType.Blocked));

/**
 * Given as a function because the screen below depends on the parameters of the opened route. Some
 * routes use it for both layouts, others only for wide windows, with a fixed screen on phones.
 */
function getIpListScreen(params: Record<string, unknown>) {
  // Anything but Allowed, including a missing type, leads to the blocked list, so there is always
  // a screen name to return.
  return params.type === IpType.Allowed ? "ListAllowedIp" : "ListBlockedIp";
}

/** Sessions and the lists of allowed and blocked IP addresses. */
export const sessionRoutes = {
  LIST_SESSION_HISTORY_ROUTE: {
    screen: "ListSessionHistory",
    segment: "allSessions",
    below: "ListMenuCategories",
    wide: "securitySessions",
  },
  LIST_ACTIVE_SESSIONS_ROUTE: {
    screen: "ListActiveSessions",
    segment: "activeSessions",
    below: "ListMenuCategories",
    wide: "securitySessions",
  },
  PROMPT_SESSION_DELETION: {
    kind: "PROMPT_SESSION_DELETION_ROUTE",
    screen: "PromptSessionDeletion",
    segment: "PromptSessionDeletion",
    below: "ListActiveSessions",
    needsScreenBehind: true,
    params: { sessionId: required(recordId("sessionId")) },
    chain: "onReading",
    wide: "securitySessions",
  },
  LIST_ALLOWED_IPS_ROUTE: {
    screen: "ListAllowedIp",
    segment: "allowedIps",
    below: "ListMenuCategories",
    wide: "securitySessions",
  },
  LIST_BLOCKED_IPS_ROUTE: {
    screen: "ListBlockedIp",
    segment: "blockedIps",
    below: "ListMenuCategories",
    wide: "securitySessions",
  },
  PROMPT_ADD_IP_ROUTE: {
    screen: "PromptAddIp",
    segment: "addIp",
    below: getIpListScreen,
    params: { type },
    wide: "securitySessions",
  },
  PROMPT_OTP_TO_ADD_IP_ROUTE: {
    screen: "PromptOtpToAddIp",
    segment: "otpToAddIp",
    linkOpens: "PromptAddIp",
    withoutAds: true,
    below: { phone: "ListSecuritySettings", wide: getIpListScreen },
    params: { ip, name, type },
    wide: "securitySessions",
  },
  PROMPT_UPDATE_IP_ROUTE: {
    screen: "PromptUpdateIp",
    segment: "updateIp",
    linkOpens: "ListSecuritySettings",
    below: { phone: "ListMenuCategories", wide: getIpListScreen },
    params: { id, ip, name, type },
    wide: "securitySessions",
  },
  PROMPT_OTP_TO_UPDATE_IP_ROUTE: {
    screen: "PromptOtpToUpdateIp",
    segment: "otpToUpdateIp",
    linkOpens: "ListSecuritySettings",
    withoutAds: true,
    below: { phone: "ListSecuritySettings", wide: getIpListScreen },
    params: { id, ip, name, type },
    wide: "securitySessions",
  },
  PROMPT_TO_DELETE_IP_ROUTE: {
    screen: "PromptToDeleteIp",
    segment: "deleteIp",
    linkOpens: "ListSecuritySettings",
    below: getIpListScreen,
    params: { id, ip, type },
    wide: "securitySessions",
  },
  PROMPT_OTP_TO_DELETE_IP_ROUTE: {
    screen: "PromptOtpToDeleteIp",
    segment: "otpToDeleteIp",
    linkOpens: "ListSecuritySettings",
    withoutAds: true,
    below: { phone: "ListSecuritySettings", wide: getIpListScreen },
    params: { id, type },
    wide: "securitySessions",
  },
  PROMPT_TO_CLEAR_ALLOWED_LIST_ROUTE: {
    screen: "PromptToClearAllowedList",
    segment: "clearAllowedList",
    linkOpens: "ListBlockedIp",
    below: "ListBlockedIp",
    wide: "securitySessions",
  },
  PROMPT_OTP_TO_CLEAR_ALLOWED_LIST_ROUTE: {
    screen: "PromptOtpToClearAllowedList",
    segment: "otpToClearAllowedList",
    linkOpens: "ListBlockedIp",
    withoutAds: true,
    below: { phone: "ListSecuritySettings", wide: "ListBlockedIp" },
    wide: "securitySessions",
  },
} as const satisfies RouteTable;
