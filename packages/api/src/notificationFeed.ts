import type { Id, IsoTime, LocalizedText } from "./values";

export type LogGroupId = "auth" | "transactions" | "settings";
export interface LogItem {
  id: Id;
  group_id: LogGroupId;
  message_id: string; // table below
  title_i18n: LocalizedText;
  body_i18n: LocalizedText;
  timestamp: IsoTime;
}
export interface LogSettings {
  exclude: boolean; // true: nothing is sent at all
  groups: Partial<Record<LogGroupId, { exclude: boolean; exclude_messages: string[]; log_level: number }>>;
  use_telegram: boolean; // also to the linked Telegram account
}
