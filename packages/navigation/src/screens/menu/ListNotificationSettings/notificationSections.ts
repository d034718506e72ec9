/*
 * Defines which notifications have a switch. The screen draws its rows from this list, and the
 * conversion to and from the server's settings walks through the same list, so an entry added here
 * appears in both.
 */
import type { LogGroupId } from "api";
import { type TextKey, urlLinks } from "core";

export interface NotificationMessage {
  /**
   * Sent to the server in `exclude_messages`, so it has to match the server's name for the
   * message. If a group is on, a message that the server doesn't list as excluded counts as
   * switched on.
   */
  id: string;
  title: TextKey;
  /** A page that explains what the notification is about. */
  help?: string;
}

export interface NotificationSection {
  /**
   * The key of the section in the server's `groups`. A section whose group is absent there counts
   * as switched off.
   */
  id: LogGroupId;
  title: TextKey;
  messages: readonly NotificationMessage[];
}

/**
 * Shared by the three 2FA messages.
 */
const help = urlLinks.whatIs2FaAuthentication;

/** All types of notifications that the user can switch on and off, in the order in which they appear on the screen. */
export const notificationSections: readonly NotificationSection[] = [
  {
    id: "auth",
    title: "userSettings.notifications.2fa.title",
    messages: [
      { id: "login_success", title: "userSettings.notifications.settings.loginSuccess" },
      { id: "login_new_ip", title: "userSettings.notifications.settings.newIpLogin" },
      { id: "2fa_enabled", title: "userSettings.notifications.2fa.enabled", help },
      { id: "2fa_disabled", title: "userSettings.notifications.2fa.disabled", help },
      { id: "2fa_settings_updated", title: "userSettings.notifications.2fa.updated", help },
    ],
  },
  {
    id: "transactions",
    title: "userSettings.notifications.transactions.title",
    messages: [
      { id: "wallet_deposit", title: "userSettings.notifications.wallet.deposit" },
      { id: "withdrawal_request", title: "userSettings.notifications.exchange.withdrawalRequest" },
      { id: "withdrawal_completed", title: "userSettings.notifications.exchange.withdrawalCompleted" },
      { id: "exchange_completed", title: "userSettings.notifications.exchange.exchangeCompleted" },
    ],
  },
  {
    id: "settings",
    title: "userSettings.notifications.settings.title",
    messages: [
      { id: "transaction_limit", title: "userSettings.notifications.settings.transactionLimit" },
      { id: "allowed_ip_manage", title: "userSettings.notifications.settings.allowedListUpdated" },
      { id: "blocked_ip_manage", title: "userSettings.notifications.settings.blockedListUpdated" },
    ],
  },
];

/**
 * The 5 + 4 + 3 = 12 messages in screen order. The main switch acts on this list, and switching on
 * Telegram while everything is off enables all of it.
 */
export const allMessages = notificationSections.flatMap(({ messages }) => messages);
