import type { PushMessage } from "api";
import { isRecord } from "../basics";

export type LocalNotificationMessage = PushMessage;

/** A message and what the app knows it by. Plain data. */
export interface MessageContext {
  id: string;
  message: LocalNotificationMessage;
}

/** What happened to a notification. `Initial`: the press on it started the app. */
export enum EventType {
  Delivered,
  Press,
  Dismissed,
  Initial,
}

export interface LocalNotificationContext {
  /** Of the notification. */
  id?: string;
  type: EventType;
  /** Of the notification. Holds its message. */
  data: Record<string, string>;
  /** The button that was pressed, or the notification itself. */
  actionId?: string;
}

/** A press on the notification itself. Under the name "default" Android would always bring the app up. */
export const DEFAULT_PRESS_ACTION_ID = "press";

const CONTEXT_KEY = "messageContext";

/** Whether a notification carries a message. Others in the app's name don't. */
export function isNotificationData(data: unknown): data is Record<string, string> {
  return isRecord(data) && typeof data[CONTEXT_KEY] === "string";
}

export function toNotificationData(context: string): Record<string, string> {
  return { [CONTEXT_KEY]: context };
}

export function getContextText(data: Record<string, string>): string {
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

function isText(value: unknown): boolean {
  return typeof value === "string";
}

function isFlag(value: unknown): boolean {
  return typeof value === "boolean";
}

/** An odd member costs no more than itself: the user hears of the deposit all the same. */
export function readMessage(value: unknown): LocalNotificationMessage | undefined {
  return isRecord(value)
    ? Object.fromEntries(
        Object.entries(MEMBERS)
          .filter(([name, isUsable]) => isUsable(value[name]))
          .map(([name]) => [name, value[name]]),
      )
    : undefined;
}

/** What the press leads to: the link of the button, else that of the message. */
export function getPressedLink(
  { actions, url }: LocalNotificationMessage,
  actionId: string | undefined,
): string | undefined {
  return actions?.find(({ action }) => action === actionId)?.url || url || undefined;
}
