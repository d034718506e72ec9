import type { Id, IsoTime, LocalizedText } from "./values";

export type LogGroupId = "auth" | "transactions" | "settings";

export interface LogItem {
  id: Id;
  group_id: LogGroupId;
  /** What it tells, as "wallet_deposit": `exclude_messages` names those that are not to come. */
  message_id: string;
  title_i18n: LocalizedText;
  body_i18n: LocalizedText;
  timestamp: IsoTime;
}

export interface LogSettings {
  /** Nothing is sent at all. */
  exclude: boolean;
  groups: Partial<Record<LogGroupId, { exclude: boolean; exclude_messages: string[]; log_level: number }>>;
  /** Also to the linked Telegram account. */
  use_telegram: boolean;
}
