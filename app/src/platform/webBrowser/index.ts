import type { WebBrowser } from "core";
import { openBrowserAsync } from "expo-web-browser";

/**
 * Opens each page in a task of its own, which appears among the recent apps. In the app's own task, Android would close
 * the page when the user comes back by the app's icon, for example from their bank. The library's proxy has only one
 * task for all pages, and would show the last purchase instead of the next one.
 */
export class MobileWebBrowserImpl implements WebBrowser {
  async open(url: string): Promise<void> {
    await openBrowserAsync(url, { useProxyActivity: false, showInRecents: true });
  }
}
