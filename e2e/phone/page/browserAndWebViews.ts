import type { OutputOf } from "../messages";
import { EMULATOR_HOST } from "../phoneProperties";
import { send } from "./appConnection";

/** Milliseconds. */
const CHECK_INTERVAL = 100;

interface Handlers {
  /** Called whenever the page has loaded, but only for pages of this site, because browsers deny access to others. */
  onLoad?: (page: Window) => void;
  onClose: () => void;
}

/** Opens an external page in a new window. */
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
      // The window shows another site, so the browser denies access.
    }
  }, CHECK_INTERVAL);
  return { close: () => page?.close() };
}

/** Web pages inside the app, by the tag of the view that shows them. */
const webPages = new Map<number, { close(): void }>();

export function showWebView(tag: number, url: string, script = ""): void {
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

export function closeWebView(tag: number): void {
  const page = webPages.get(tag);
  webPages.delete(tag);
  page?.close();
}

/**
 * The open browser page of each Android task. `app` is the app's own task, and `proxy` is the separate task of Expo's
 * proxy activity.
 */
const tasks: { app?: { close(): void }; proxy?: { close(): void } } = {};

/** Opens a page in the system's browser. */
export function openBrowser({ url, task }: OutputOf<"open">): void {
  send({ type: "window", isFocused: false, isVisible: false });
  // Don't open the page if the proxy activity's task is still open. In that case, Android only brings the task to the
  // foreground, where it still shows its previous page.
  if (task === "proxy" && tasks.proxy) {
    return;
  }
  // On a phone, a redirect to one of the app's links opens the app. A browser can't open such a link, so redirect to a
  // page that forwards the link to the app.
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

/**
 * Called when this page gets the focus, as if the user had pressed the app's icon. Like Android, closes the browser
 * page in the app's own task.
 */
export function returnToApp(): void {
  tasks.app?.close();
  sendWindowState();
}

export function sendWindowState(): void {
  const isVisible = document.visibilityState === "visible";
  send({ type: "window", isFocused: isVisible && document.hasFocus(), isVisible });
}

/**
 * Returns whether the app has opened this window to show an external page. Such a window must not start another
 * simulated phone. If the URL contains a link to the app, forwards the link and closes the window.
 */
export function forwardLinkToOpener(): boolean {
  const target = new URLSearchParams(location.search).get("back");
  if (window.opener && target) {
    window.opener.dispatchEvent(new CustomEvent("link", { detail: target + location.hash }));
    window.close();
  }
  return Boolean(window.opener);
}
