import type { WebBrowser } from "core";
import { openBrowserAsync } from "expo-web-browser";

/**
 * What lies in the task of the app Android closes as soon as the app's icon is pressed, as by who comes back from his bank. So
 * the page gets a task of its own, among the latest apps. By the library's proxy all pages would share one, which Android
 * brings to the front as it was left: the next purchase would show the last one.
 */
export class MobileWebBrowserImpl implements WebBrowser {
  async open(url: string): Promise<void> {
    await openBrowserAsync(url, { useProxyActivity: false, showInRecents: true });
  }
}
