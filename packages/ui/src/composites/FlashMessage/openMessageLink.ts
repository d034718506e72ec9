import { splitByPrefix } from "common";
import { openLink, Target } from "common/views";

/** Web pages, e-mail addresses and Telegram chats. */
const SAFE_LINK = /^(https?|mailto|tg):/i;

/**
 * Opens the link of a message. Ignores links that could run code or start any part of another app, because the link may
 * come from the server.
 */
export function openMessageLink(link: string): void {
  if (SAFE_LINK.test(link) || splitByPrefix(link)) {
    openLink(link, Target.Blank).catch(() => {
      // Ignore links that no app can open. The message stays visible, so the user can still read it.
    });
  }
}
