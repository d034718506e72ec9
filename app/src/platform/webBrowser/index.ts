import type { WebBrowser } from "core";
import { openBrowserAsync } from "expo-web-browser";

/**
 * Opens each page in a separate Android task, which appears among the recent apps. In the app's own task, Android would
 * close the page when the user returns to the app by tapping its icon, for example after a visit to their bank's app.
 * Don't use the library's proxy activity, because it has only one task for all pages. If the page of an earlier
 * purchase is still open there, it would appear again instead of the new one.
 */
export class MobileWebBrowserImpl implements WebBrowser {
  async open(url: string): Promise<void> {
    await openBrowserAsync(url, { useProxyActivity: false, showInRecents: true });
  }
}
