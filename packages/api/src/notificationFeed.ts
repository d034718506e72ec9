import type { IsoTime, LocalizedText, OpaqueId } from "./values";

export type LogGroupId = "auth" | "transactions" | "settings";

export interface LogItem {
  id: OpaqueId;
  group_id: LogGroupId;
  /**
   * The kind of notification, such as "wallet_deposit". `exclude_messages` in `LogSettings` lists the kinds that are
   * turned off.
   */
  message_id: string;
  title_i18n: LocalizedText;
  body_i18n: LocalizedText;
  timestamp: IsoTime;
}

export interface LogSettings {
  /** Turns all notifications off. */
  exclude: boolean;
  groups: Partial<Record<LogGroupId, { exclude: boolean; exclude_messages: string[]; log_level: number }>>;
  /** Sends the notifications not only to the app, but also to the linked Telegram account. */
  use_telegram: boolean;
}
