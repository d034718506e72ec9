import type { LogSettings } from "api";
import { notificationSections } from "./notificationSections";

/** The notifications that the user wants to receive. */
export interface NotificationPreferences {
  /** The ids of the types of notifications that are switched on. */
  enabled: ReadonlySet<string>;
  /** Whether to send the notifications on Telegram, too. Always false if all notifications are switched off. */
  telegram: boolean;
}

/** How serious an event has to be for the user to be notified. */
export enum LogLevel {
  CriticalL = 50,
  Error = 40,
  Warning = 30,
  Info = 20,
  Debug = 10,
  NotSet = 0,
}

export function settingsToState({ exclude, groups, use_telegram }: LogSettings): NotificationPreferences {
  const sections = exclude ? [] : notificationSections;
  const enabled = sections.flatMap(({ id, messages }) => {
    const group = groups[id];
    return group && !group.exclude
      ? messages.map((message) => message.id).filter((message) => !group.exclude_messages.includes(message))
      : [];
  });
  return { enabled: new Set(enabled), telegram: use_telegram && enabled.length > 0 };
}

export function stateToSettings({ enabled, telegram }: NotificationPreferences): LogSettings {
  if (enabled.size === 0) {
    return { exclude: true, groups: {}, use_telegram: false };
  }
  const groups = notificationSections.map(({ id, messages }) => {
    const excluded = messages.map((message) => message.id).filter((message) => !enabled.has(message));
    return [id, { exclude: false, exclude_messages: excluded, log_level: LogLevel.Debug }];
  });
  return { exclude: false, groups: Object.fromEntries(groups), use_telegram: telegram };
}
