import { splitByPrefix } from "common";
import { openLink, Target } from "common/views";

/** Only opens HTTPS pages and links into the app, because the message may come from outside the app. */
export function openMessageLink(link: string): void {
  if (/^https:\/\//i.test(link) || splitByPrefix(link)) {
    openLink(link, Target.Blank).catch(() => {
      // Ignore links that no app can open. The message stays visible, so the user can still read it.
    });
  }
}
