import type { WebBrowser } from "core";
import { openBrowserAsync } from "expo-web-browser";

/**
 * Opens each page in a separate Android task, which appears among the recent apps. In the app's own task, Android would
 * close the page when the user returns by tapping the app's icon, for example after a visit to their bank's app. Don't
 * use the library's proxy, because it has only one task for all pages. It would show the page of the previous purchase
 * instead of the page of the next one.
 */
export class MobileWebBrowserImpl implements WebBrowser {
  async open(url: string): Promise<void> {
    await openBrowserAsync(url, { useProxyActivity: false, showInRecents: true });
  }
}
