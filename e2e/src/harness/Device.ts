import { join } from "node:path";
import type { Browser, BrowserContext, Locator, Page } from "playwright-core";
import type { Sandbox, SandboxListener } from "sandbox";
import { isSimulatedPhone } from "./buildApp";
import { inspectControls } from "./inspectControls";

/** How the user likes the app. */
export interface Look {
  theme: "light" | "dark";
  language: "en" | "de" | "es" | "fr" | "it" | "pt" | "ru";
  /** How large the phone's settings make all texts. Browsers don't. */
  fontScale?: number;
}

const SIZES = {
  phone: { width: 390, height: 844 },
  // On the stand-in for the phone it is a tablet of the usual size.
  wide: { width: 1280, height: isSimulatedPhone ? 800 : 900 },
};

/** What the size of the window makes of the app. */
export type Layout = keyof typeof SIZES;

/** Milliseconds. Only a fault lets a user wait so long, also on a machine that has much else to do. */
const MAX_WAIT = 40_000;
/** Milliseconds. */
const DOUBLE_PRESS_INTERVAL = 500;
/**
 * What browsers note as errors of the page without its doing: each refused request, each lost connection, and each press
 * of the tester that missed what still rolled by. He tries that again.
 */
const IGNORED_ERRORS =
  /^(Failed to load resource|WebSocket connection to|Ignored attempt to cancel a touchstart event)/;

/** What the app runs on, a phone or tablet to touch or a wide window with a mouse: its screen, its storage and its network. */
export class Device {
  /** What went wrong in the app without the user seeing it. */
  readonly errors: string[] = [];
  private readonly stored: Record<string, string> = {};
  private latestPress = { at: 0, x: 0, y: 0 };

  private constructor(
    readonly page: Page,
    readonly hasTouch: boolean,
    private readonly context: BrowserContext,
    private readonly server: Sandbox,
    /** The device's own line to the server. */
    private line: SandboxListener,
    private readonly appFolder: string,
  ) {
    this.listenToErrors(page);
  }

  static async create(
    browser: Browser,
    look: Look,
    layout: Layout,
    pixelRatio: number,
    server: Sandbox,
    appFolder: string,
  ): Promise<Device> {
    // A tablet has no mouse.
    const hasTouch = layout === "phone" || isSimulatedPhone;
    const line = await server.listen();
    const context = await browser.newContext({
      baseURL: line.url,
      viewport: SIZES[layout],
      deviceScaleFactor: pixelRatio,
      hasTouch,
      colorScheme: look.theme,
      locale: look.language,
      timezoneId: "Europe/Zurich",
      permissions: ["camera", "clipboard-read", "clipboard-write"],
    });
    context.setDefaultTimeout(MAX_WAIT);
    await context.addInitScript((fontScale) => Object.assign(globalThis, { fontScale }), look.fontScale);
    return new Device(await context.newPage(), hasTouch, context, server, line, appFolder);
  }

  /** Another window with the app, signed in as the first one. */
  async openPage(): Promise<Page> {
    // Of the tabs in one window the browser draws only the latest as often as a user sees it.
    const [page] = await Promise.all([
      this.context.waitForEvent("page"),
      this.page.evaluate(() => void open("about:blank", "", "popup,noopener")),
    ]);
    this.listenToErrors(page);
    await page.setViewportSize(this.page.viewportSize() ?? SIZES.phone);
    await page.goto("/");
    return page;
  }

  /** Turns a tablet, or draws the window to another size. */
  async resize(layout: Layout): Promise<void> {
    await this.page.setViewportSize(SIZES[layout]);
    // The page learns of it with its next frame.
    await this.page.evaluate(
      () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))),
    );
  }

  /** By finger or mouse. What slides in stands still before it does, too: so it is looked at twice. */
  async press(control: Locator, { trial } = { trial: false }): Promise<void> {
    const press = (isTrial: boolean) =>
      this.hasTouch ? control.tap({ trial: isTrial }) : control.click({ trial: isTrial });
    await press(true);
    if (trial) {
      return;
    }
    const faults = await this.page.evaluate(inspectControls);
    if (faults.length > 0) {
      throw new Error(`On the screen ${faults.join(", and ")}.`);
    }
    const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {};
    const place = { x: x + width / 2, y: y + height / 2 };
    const { latestPress } = this;
    if (Math.hypot(place.x - latestPress.x, place.y - latestPress.y) < width + height) {
      // At once, it would pass for the second half of a double press.
      await this.page.waitForTimeout(Math.max(0, latestPress.at + DOUBLE_PRESS_INTERVAL - Date.now()));
    }
    await press(false);
    this.latestPress = { ...place, at: Date.now() };
  }

  /** Puts secrets where the app keeps its own. */
  async keep(secrets: Record<string, string>): Promise<void> {
    await this.store(
      Object.fromEntries(Object.entries(secrets).map(([name, value]) => [`secret.${name}`, value])),
    );
  }

  /** Puts preferences there. */
  async store(values: Record<string, string>): Promise<void> {
    Object.assign(this.stored, values);
    const localStorage = Object.entries(this.stored).map(([name, value]) => ({ name, value }));
    await this.context.setStorageState({
      cookies: [],
      origins: [{ origin: new URL(this.line.url).origin, localStorage }],
    });
  }

  async goOffline(): Promise<void> {
    // A page that comes from nowhere needs leave to call this computer.
    await this.context.grantPermissions(["local-network-access"]);
    // Unlike a page, an app is there without a network.
    await this.context.route(`${this.line.url}**`, (route, request) => {
      const { pathname } = new URL(request.url());
      return /^\/(api|dev)\//.test(pathname)
        ? route.continue()
        : route.fulfill({ path: join(this.appFolder, pathname === "/" ? "index.html" : pathname) });
    });
    await this.line.close();
  }

  async goOnline(): Promise<void> {
    this.line = await this.server.listen({ port: Number(new URL(this.line.url).port) });
  }

  /** Puts the page behind others, or in front again. A browser without a screen does neither by itself. */
  async setVisible(isVisible: boolean): Promise<void> {
    await this.page.evaluate(
      (state) => {
        Object.defineProperty(document, "visibilityState", { value: state, configurable: true });
        document.dispatchEvent(new Event("visibilitychange"));
      },
      isVisible ? "visible" : "hidden",
    );
  }

  /** The user copies something in another app, and comes back. */
  async copyInOtherApp(text: string): Promise<void> {
    await this.setVisible(false);
    await this.page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
    await this.setVisible(true);
  }

  /** Ends the app, which a message starts anew. A page can't be started: it only hides. */
  async closeApp(): Promise<void> {
    await this.setVisible(false);
    await this.page.evaluate(() => dispatchEvent(new Event("end")));
  }

  async allowNotifications(): Promise<void> {
    await this.context.grantPermissions(["notifications"]);
  }

  /** The texts of the notifications that lie there. */
  readNotifications(): Promise<string[]> {
    return this.page.evaluate(() =>
      JSON.parse(localStorage.getItem("secret.notifications") ?? "[]")
        .filter(({ android }: { android: { groupSummary?: boolean } }) => !android.groupSummary)
        .map(({ title, body }: Record<string, string>) => `${title}: ${body}`),
    );
  }

  async pressNotification(): Promise<void> {
    await this.page.evaluate(() => dispatchEvent(new CustomEvent("notificationPress", { detail: {} })));
  }

  /** Opens the closed app by a press. */
  async openFromNotification(): Promise<void> {
    await this.page.evaluate(() => localStorage.setItem("secret.launchNotification", "{}"));
    await this.page.goto("/");
  }

  async close(): Promise<void> {
    await this.context.close();
  }

  private listenToErrors(page: Page): void {
    page.on("pageerror", (error) => this.errors.push(error.stack ?? error.message));
    page.on("console", (message) => {
      if (message.type() === "error" && !IGNORED_ERRORS.test(message.text())) {
        this.errors.push(message.text());
      }
    });
  }
}
