/*
 * Stores messages in an account's feed and delivers them to phones and Telegram. The texts come
 * from `FEED_TEXTS`, with placeholders filled in from the caller's values. The feed entry is added
 * before the settings are checked, so muting a group stops the delivery but not the entry. Each
 * delivery is also noted in `server.records`.
 */
import { type LocalizedText, type LogItem, MESSAGING_PROTOCOL_VERSION, type PushMessage } from "api";
import type { Server } from "../Server";
import type { AccountState } from "../state";
import { createUniqueTimestamp } from "./accounts";
import { FEED_TEXTS, type FeedMessage } from "./notificationFeedTexts";

const INFO_LEVEL = 20;

type Values = Record<string, string>;

const PREFIX = "com.tovrinwallet://";

/** The path of the screen that each message opens in the app. */
const PATHS: Record<FeedMessage, string> = {
  login_success: "activeSessions",
  login_new_ip: "activeSessions",
  "2fa_enabled": "2fa",
  "2fa_disabled": "2fa",
  "2fa_settings_updated": "2fa",
  wallet_deposit: "transaction/{transaction}",
  withdrawal_request: "transaction/{transaction}",
  withdrawal_completed: "transaction/{transaction}",
  exchange_completed: "transaction/{transaction}",
  transaction_limit: "limits",
  allowed_ip_manage: "allowedIps",
  blocked_ip_manage: "blockedIps",
};

/**
 * With the value "t1" for `transaction`, "transaction/{transaction}" becomes "transaction/t1". A
 * placeholder without a value becomes empty text.
 */
function fill(text: string, values: Values): string {
  return text.replace(/\{(\w+)\}/g, (_, name: string) => values[name] ?? "");
}

function inEveryLanguage(text: string): LocalizedText {
  return { de: text, en: text, es: text, fr: text, it: text, pt: text, ru: text };
}

/**
 * All messages count as having the level `INFO_LEVEL`, so a group set to 20 still lets them
 * through and one set to 21 doesn't. A group that is missing from the settings counts as muted.
 */
function isStillWanted({ logSettings }: AccountState, { group_id, message_id }: LogItem): boolean {
  const group = logSettings.groups[group_id];
  return (
    !logSettings.exclude &&
    group !== undefined &&
    !group.exclude &&
    !group.exclude_messages.includes(message_id) &&
    group.log_level <= INFO_LEVEL
  );
}

/** Adds a message to the feed. Also sends it to the user's phones and to Telegram if the user's settings allow this. */
export function notifyUser(
  server: Server,
  account: AccountState,
  message: FeedMessage,
  values: Values,
): void {
  // A body is either one template, which is filled in and used for all languages, or a set of
  // translations, which is used unchanged.
  const { group, title: title_i18n, body: bodyTexts } = FEED_TEXTS[message];
  const item: LogItem = {
    id: server.random.id(),
    group_id: group,
    message_id: message,
    title_i18n,
    body_i18n: typeof bodyTexts === "string" ? inEveryLanguage(fill(bodyTexts, values)) : bodyTexts,
    timestamp: createUniqueTimestamp(server, account),
  };
  account.feed.push(item);
  if (!isStillWanted(account, item)) {
    return;
  }
  // An account without a `bot` value is treated as if the bot had been started.
  const { language, profile, sessions, logSettings, bot = "started" } = account;
  const title = item.title_i18n[language];
  const body = item.body_i18n[language];
  const push: PushMessage = {
    name: message,
    title,
    body,
    url: PREFIX + fill(PATHS[message], values),
    group: { id: message, title: title ?? "", subtitle: "", body: "" },
  };
  // Both values are strings, so the push message is nested as JSON text.
  const data = { version: String(MESSAGING_PROTOCOL_VERSION), message: JSON.stringify(push) };
  // Sends one push for each session that has a token. The record names the device, while the push
  // service gets the token.
  for (const { pushToken, deviceId } of sessions) {
    if (pushToken !== undefined) {
      server.records.addMessage({ kind: "push", account_id: profile.id, to: deviceId, data });
      server.pushService.send(pushToken, data);
    }
  }
  // Needs the setting, a linked Telegram user and a started bot. This doesn't depend on the
  // sessions, so users without a push token can still get the message.
  if (logSettings.use_telegram && profile.telegram_uid !== null && bot === "started") {
    const text = `${title}\n${body}`;
    server.records.addMessage({
      kind: "telegram",
      account_id: profile.id,
      to: profile.telegram_uid,
      data: { text },
    });
  }
}
