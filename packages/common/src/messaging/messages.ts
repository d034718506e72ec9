import type { PushMessage } from "api";
import { isRecord } from "../basics";

export type LocalNotificationMessage = PushMessage;

/** A message and the id that the app has given it. Can be serialized. */
export interface MessageContext {
  id: string;
  message: LocalNotificationMessage;
}

/** What happened to a notification. `Initial` means that a press on it has started the app. */
export enum EventType {
  Delivered,
  Press,
  Dismissed,
  Initial,
}

export interface LocalNotificationContext {
  /** The notification's id. */
  id?: string;
  type: EventType;
  /** The notification's data, which contains the message. */
  data: Record<string, string>;
  /** The pressed button, or `DEFAULT_PRESS_ACTION_ID` for the notification itself. */
  actionId?: string;
}

/**
 * The action id for a press on the notification itself. If this were "default", the notification library would always
 * open the app.
 */
export const DEFAULT_PRESS_ACTION_ID = "press";

const CONTEXT_KEY = "messageContext";

/** Whether the notification was created from a message. The app has other notifications, too. */
export function isNotificationData(data: unknown): data is Record<string, string> {
  return isRecord(data) && typeof data[CONTEXT_KEY] === "string";
}

export function toNotificationData(context: string): Record<string, string> {
  return { [CONTEXT_KEY]: context };
}

export function getMessageContextJson(data: Record<string, string>): string {
  return data[CONTEXT_KEY] ?? "";
}

const MEMBERS: { [Name in keyof LocalNotificationMessage]-?: (value: unknown) => boolean } = {
  name: isText,
  title: isText,
  body: isText,
  url: isText,
  icon: isText,
  image: isText,
  light: isFlag,
  vibrate: isFlag,
  sound: isFlag,
  ttl: Number.isFinite,
  requireInteraction: isFlag,
  group: (value) => isRecord(value) && isText(value.id) && isText(value.title),
  actions: (value) =>
    Array.isArray(value) &&
    value.every((item) => isRecord(item) && isText(item.action) && isText(item.title)),
};

/** Whether a message's member with this name is text. The other members are JSON if they are sent separately. */
export function isTextMember(name: string): boolean {
  return (MEMBERS as Record<string, unknown>)[name] === isText;
}

function isText(value: unknown): boolean {
  return typeof value === "string";
}

function isFlag(value: unknown): boolean {
  return typeof value === "boolean";
}

/**
 * Reads a message and ignores its malformed members. For example, a message about a deposit still appears if its
 * `image` is invalid.
 */
export function readNotificationMessage(value: unknown): LocalNotificationMessage | undefined {
  return isRecord(value)
    ? Object.fromEntries(
        Object.entries(MEMBERS)
          .filter(([name, isUsable]) => isUsable(value[name]))
          .map(([name]) => [name, value[name]]),
      )
    : undefined;
}

/** Returns the link of the pressed button, or else the link of the message. */
export function getNotificationLink(
  { actions, url }: LocalNotificationMessage,
  actionId: string | undefined,
): string | undefined {
  return actions?.find(({ action }) => action === actionId)?.url || url || undefined;
}
