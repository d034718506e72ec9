import type { WebBrowser } from "core";
import { openBrowserAsync } from "expo-web-browser";

export class MobileWebBrowserImpl implements WebBrowser {
  async open(url: string, { createWindow }: { createWindow: boolean }): Promise<void> {
    await openBrowserAsync(url, { createTask: createWindow });
  }
}
