import { splitByPrefix } from "common";
import { openLink, Target } from "common/views";

/** A message may come from outside: it leads to secure pages and into the app, and nowhere else. */
export function openMessageLink(link: string): void {
  if (/^https:\/\//i.test(link) || splitByPrefix(link)) {
    openLink(link, Target.Blank).catch(() => {
      // Nothing on the device opens it. The message stays and can still be read.
    });
  }
}
