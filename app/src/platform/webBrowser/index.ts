import type { WebBrowser } from "core";
import { openBrowserAsync } from "expo-web-browser";

/**
 * The page gets a task of its own. What lies in that of the app Android closes as soon as the app's icon is pressed, as by
 * who comes back from his bank.
 */
export class MobileWebBrowserImpl implements WebBrowser {
  async open(url: string): Promise<void> {
    await openBrowserAsync(url);
  }
}
