import type { WebBrowser } from "core";
import { openBrowserAsync } from "expo-web-browser";

/**
 * Android closes a page in the app's own task when the user comes back by the app's icon, as from his bank. The library's
 * proxy has one task for all pages, and would show the last purchase in place of the next. So each page gets a task of its
 * own, among the recent apps.
 */
export class MobileWebBrowserImpl implements WebBrowser {
  async open(url: string): Promise<void> {
    await openBrowserAsync(url, { useProxyActivity: false, showInRecents: true });
  }
}
