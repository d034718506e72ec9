import { type Disposer, MOBILE_PREFIX } from "common";

/** Reads the link from the URL of the page, to simulate a link that opens the phone app. */
export async function getLaunchLink(): Promise<string | undefined> {
  const { pathname, search } = location;
  const path = `${pathname.slice(1)}${search}`;
  return path === "" ? undefined : MOBILE_PREFIX + path;
}

/** To simulate another app that opens a link, run `dispatchEvent(new CustomEvent("link", {detail: "bitcoin:…"}))`. */
export function listenToLinks(handler: (link: string) => void): Disposer {
  const listener = (event: Event) => event instanceof CustomEvent && handler(String(event.detail));
  window.addEventListener("link", listener);
  return () => window.removeEventListener("link", listener);
}
