/**
 * Defines the names and the shape of usage events. Each constant object shares its name with a
 * type derived from its values, so a new entry extends both.
 */
export const Domain = {
  UnexpectedError: "unexpected_error",
  Navigation: "navigation",
  Activity: "activity",
} as const;
export type Domain = (typeof Domain)[keyof typeof Domain];

export const EventType = {
  FrontendError: "frontend_error",
  SocketUnreachable: "socket_unreachable",
  Preference: "preference",
  PageOpen: "page_open",
  PageLeave: "page_leave",
  ScreenTap: "screen_tap",
} as const;
export type EventType = (typeof EventType)[keyof typeof EventType];

export interface AnalyticsEvent {
  /**
   * Sent to the server as `type`.
   */
  name: EventType;
  meta: { domain?: Domain; [field: string]: unknown };
}
