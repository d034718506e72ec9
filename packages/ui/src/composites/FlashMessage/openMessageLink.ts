import { splitByPrefix } from "common";
import { openLink, Target } from "common/views";

/** Only opens HTTPS pages and links into the app, because the message may come from outside the app. */
export function openMessageLink(link: string): void {
  if (/^https:\/\//i.test(link) || splitByPrefix(link)) {
    openLink(link, Target.Blank).catch(() => {
      // Ignore the error, which means that nothing on the device can open the link. The message stays visible, so the
      // user can still read it.
    });
  }
}
