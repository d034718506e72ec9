import { join } from "node:path";
import type { Browser, BrowserContext, Page } from "playwright-core";

/** How the user likes the phone. */
export interface Look {
  theme: "light" | "dark";
  language: "en" | "de";
}

const SIZE = { width: 390, height: 844 };
/** Milliseconds. Only a fault lets a user wait so long. */
const PATIENCE = 15_000;
/** Browsers note each refused request and each lost connection as an error of the page. */
const ABOUT_NETWORK = /^(Failed to load resource|WebSocket connection to)/;

/** A phone with the app on it: its screen, its storage and its network. */
export class Phone {
  /** What went wrong in the app without the user seeing it. */
  readonly errors: string[] = [];
  private readonly stored: Record<string, string> = {};

  private constructor(
    readonly page: Page,
    private readonly context: BrowserContext,
    private readonly origin: string,
    private readonly appFolder: string,
  ) {
    page.on("pageerror", (error) => this.errors.push(error.stack ?? error.message));
    page.on("console", (message) => {
      if (message.type() === "error" && !ABOUT_NETWORK.test(message.text())) {
        this.errors.push(message.text());
      }
    });
  }

  static async create(browser: Browser, look: Look, origin: string, appFolder: string): Promise<Phone> {
    const context = await browser.newContext({
      baseURL: origin,
      viewport: SIZE,
      hasTouch: true,
      colorScheme: look.theme,
      locale: look.language,
      timezoneId: "Europe/Zurich",
    });
    context.setDefaultTimeout(PATIENCE);
    return new Phone(await context.newPage(), context, origin, appFolder);
  }

  async store(values: Record<string, string>): Promise<void> {
    Object.assign(this.stored, values);
    const localStorage = Object.entries(this.stored).map(([name, value]) => ({ name, value }));
    await this.context.setStorageState({ cookies: [], origins: [{ origin: this.origin, localStorage }] });
  }

  async loseNetwork(): Promise<void> {
    // A page that comes from nowhere needs leave to call this computer.
    await this.context.grantPermissions(["local-network-access"]);
    // Unlike a page, an app is there without a network.
    await this.context.route(`${this.origin}/**`, (route, request) => {
      const { pathname } = new URL(request.url());
      return pathname.startsWith("/api/")
        ? route.continue()
        : route.fulfill({ path: join(this.appFolder, pathname === "/" ? "index.html" : pathname) });
    });
    await this.context.setOffline(true);
  }

  async findNetwork(): Promise<void> {
    await this.context.setOffline(false);
  }

  async close(): Promise<void> {
    await this.context.close();
  }
}
