import type { OutputOf } from "../messages";
import { EMULATOR_HOST } from "../traits";
import { send } from "./appConnection";

/** Milliseconds. */
const CHECK_INTERVAL = 100;

interface Handlers {
  /** It has loaded. Browsers tell that only of pages of their own site. */
  onLoad?: (page: Window) => void;
  onClose: () => void;
}

/** A window for a page of somebody else. */
export function openPage(url: string, { onLoad, onClose }: Handlers): { close(): void } {
  const address = url
    .replace(EMULATOR_HOST, location.host)
    .replaceAll(encodeURIComponent(EMULATOR_HOST), encodeURIComponent(location.host));
  const page = window.open(address, "_blank", "popup,width=480,height=720");
  let latest: Document | undefined;
  const timer = setInterval(() => {
    if (!page || page.closed) {
      clearInterval(timer);
      onClose();
      return;
    }
    try {
      if (page.document !== latest && page.document.readyState === "complete") {
        latest = page.document;
        onLoad?.(page);
      }
    } catch {
      // It shows another site.
    }
  }, CHECK_INTERVAL);
  return { close: () => page?.close() };
}

/** Web pages within the app, by the views that show them. */
const webPages = new Map<number, { close(): void }>();

export function showWebPage(tag: number, url: string, script = ""): void {
  const page = openPage(url, {
    onLoad(page) {
      const postMessage = (text: string) => send({ type: "post", tag, text });
      Object.assign(page, { ReactNativeWebView: { postMessage } });
      (page as unknown as typeof globalThis).eval(script);
      send({ type: "visit", tag, text: page.location.href.replace(location.host, EMULATOR_HOST) });
    },
    onClose: () => webPages.has(tag) && send({ type: "back" }),
  });
  webPages.set(tag, page);
}

export function closeWebPage(tag: number): void {
  const page = webPages.get(tag);
  webPages.delete(tag);
  page?.close();
}

/** What the browser shows over the app, and in the task of the app's proxy for it. */
const tasks: { app?: { close(): void }; proxy?: { close(): void } } = {};

/** Opens the system's browser. */
export function openBrowser({ url, task }: OutputOf<"open">): void {
  send({ type: "window", isFocused: false, isVisible: false });
  // Android brings a task to the front as it was left, whatever it is to show now.
  if (task === "proxy" && tasks.proxy) {
    return;
  }
  // The phone would bring a link of the app back to it. Here a page does.
  const address = new URL(url);
  const target = address.searchParams.get("redirect_uri");
  if (target && !target.startsWith("http")) {
    address.searchParams.set("redirect_uri", `${location.origin}/?back=${encodeURIComponent(target)}`);
  }
  const page = openPage(address.href, {
    onClose() {
      if (task && tasks[task] === page) {
        tasks[task] = undefined;
      }
      sendWindowState();
    },
  });
  if (task) {
    tasks[task] = page;
  }
}

/** By the app's icon: Android closes what lies over the app in its own task. */
export function returnToApp(): void {
  tasks.app?.close();
  sendWindowState();
}

export function sendWindowState(): void {
  const isVisible = document.visibilityState === "visible";
  send({ type: "window", isFocused: isVisible && document.hasFocus(), isVisible });
}

/** Whether this is a page that the app has opened, and that leads back to it: by a link, or by where it is. */
export function forwardLinkToOpener(): boolean {
  const target = new URLSearchParams(location.search).get("back");
  if (window.opener && target) {
    window.opener.dispatchEvent(new CustomEvent("link", { detail: target + location.hash }));
    window.close();
  }
  return Boolean(window.opener);
}
