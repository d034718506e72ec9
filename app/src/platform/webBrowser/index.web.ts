/*
 * Opens pages in browsers, and rejects if `window.open` returns no window.
 */
import type { WebBrowser } from "core";

/** Opens a popup window. */
export class MobileWebBrowserImpl implements WebBrowser {
  async open(url: string): Promise<void> {
    if (!window.open(url, "_blank", "popup,width=480,height=720")) {
      throw new Error("The browser has blocked the page");
    }
  }
}
