import type { IpType } from "api";
import type { RouteTable } from "../RouteDefinition";
import { filledText, personal, required, secretMemory, text } from "../routeParams";

const id = required(filledText("id"));
const ip = personal(required(filledText("ip")));
const name = personal(required(filledText("n")));
const type = required(filledText<IpType>("type"));
/** What the forms begin with when the user has typed something already. */
const typed = { typedIp: secretMemory(), typedName: secretMemory() };

/** Sessions and the lists of allowed and blocked addresses. */
export const sessionRoutes = {
  LIST_SESSION_HISTORY_ROUTE: {
    screen: "ListSessionHistory",
    segment: "allSessions",
    wide: "securitySessions",
  },
  LIST_ACTIVE_SESSIONS_ROUTE: {
    screen: "ListActiveSessions",
    segment: "activeSessions",
    wide: "securitySessions",
  },
  PROMPT_SESSION_DELETION: {
    kind: "PROMPT_SESSION_DELETION_ROUTE",
    screen: "PromptSessionDeletion",
    segment: "PromptSessionDeletion",
    params: { sessionId: required(text("sessionId")) },
    chain: "onReading",
    wide: "securitySessions",
  },
  LIST_ALLOWED_IPS_ROUTE: { screen: "ListAllowedIp", segment: "allowedIps", wide: "securitySessions" },
  LIST_BLOCKED_IPS_ROUTE: { screen: "ListBlockedIp", segment: "blockedIps", wide: "securitySessions" },
  PROMPT_ADD_IP_ROUTE: {
    screen: "PromptAddIp",
    segment: "addIp",
    params: { type, ...typed },
    wide: "securitySessions",
  },
  PROMPT_OTP_TO_ADD_IP_ROUTE: {
    screen: "PromptOtpToAddIp",
    segment: "otpToAddIp",
    params: { ip, name, type },
    wide: "securitySessions",
  },
  PROMPT_UPDATE_IP_ROUTE: {
    screen: "PromptUpdateIp",
    segment: "updateIp",
    params: { id, ip, name, type, ...typed },
    wide: "securitySessions",
  },
  PROMPT_OTP_TO_UPDATE_IP_ROUTE: {
    screen: "PromptOtpToUpdateIp",
    segment: "otpToUpdateIp",
    params: { id, ip, name, type },
    wide: "securitySessions",
  },
  PROMPT_TO_DELETE_IP_ROUTE: {
    screen: "PromptToDeleteIp",
    segment: "deleteIp",
    params: { id, ip, type },
    wide: "securitySessions",
  },
  PROMPT_OTP_TO_DELETE_IP_ROUTE: {
    screen: "PromptOtpToDeleteIp",
    segment: "otpToDeleteIp",
    params: { id, type },
    wide: "securitySessions",
  },
  PROMPT_TO_CLEAR_ALLOWED_LIST_ROUTE: {
    screen: "PromptToClearAllowedList",
    segment: "clearAllowedList",
    wide: "securitySessions",
  },
  PROMPT_OTP_TO_CLEAR_ALLOWED_LIST_ROUTE: {
    screen: "PromptOtpToClearAllowedList",
    segment: "otpToClearAllowedList",
    wide: "securitySessions",
  },
} as const satisfies RouteTable;
