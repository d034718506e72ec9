import type { WebBrowser } from "core";
import { openBrowserAsync } from "expo-web-browser";

/**
 * Opens each page in an Android task of its own, which appears among the recent apps. In the app's task, Android would
 * close the page when the user taps the app's icon, for example after using their bank's app. Don't use the library's
 * proxy activity, because it opens all pages in the same task. If the page of an earlier purchase were still open
 * there, the user would see that page instead of the new one.
 */
export class MobileWebBrowserImpl implements WebBrowser {
  async open(url: string): Promise<void> {
    await openBrowserAsync(url, { useProxyActivity: false, showInRecents: true });
  }
}
