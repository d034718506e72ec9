import { join } from "node:path";
import type { Browser, BrowserContext, Locator, Page } from "playwright-core";
import type { Sandbox, SandboxListener } from "sandbox";
import { isSimulatedPhone } from "./buildApp";
import { findControlProblems } from "./findControlProblems";
import { waitUntilInputHandled } from "./waitUntilInputHandled";

/** The appearance settings of the user's device. */
export interface Look {
  theme: "light" | "dark";
  language: "en" | "de" | "es" | "fr" | "it" | "pt" | "ru";
  /** The factor by which the phone's settings enlarge text. Has no effect in a browser. */
  fontScale?: number;
}

const SIZES = {
  phone: { width: 390, height: 844 },
  // The simulated tablet has the size of a typical tablet.
  wide: { width: 1280, height: isSimulatedPhone ? 800 : 900 },
};

/** The app chooses its layout by the width of the window. */
export type Layout = keyof typeof SIZES;

/** Milliseconds. Long enough for a busy machine. */
const MAX_WAIT = 40_000;
/** Milliseconds. Must be at least as long as the app's constant of the same name. */
const DOUBLE_PRESS_INTERVAL = 500;
/**
 * Errors that browsers log although the page did nothing wrong: failed requests, lost connections, and taps that missed
 * because the page was still scrolling. Playwright retries these taps.
 */
const IGNORED_ERRORS =
  /^(Failed to load resource|WebSocket connection to|Ignored attempt to cancel a touchstart event)/;

/**
 * Waits for the next press. Returns whether its control ignores it, because it has just started to load something. The
 * user sees this and presses again.
 */
function waitForIgnoredPress(): Promise<boolean> {
  return new Promise((resolve) => {
    const check = ({ target }: Event) =>
      resolve(target instanceof Element && target.closest("[aria-disabled=true]") !== null);
    addEventListener("pointerdown", check, { capture: true, once: true });
  });
}

/**
 * A phone or tablet with a touch screen, or a wide window with a mouse. Each device has its own screen, storage and
 * network.
 */
export class Device {
  /** Errors in the app that the user doesn't see. */
  readonly errors: string[] = [];
  private readonly stored: Record<string, string> = {};
  private latestPress = { at: 0, x: 0, y: 0 };

  private constructor(
    readonly page: Page,
    readonly hasTouch: boolean,
    private readonly context: BrowserContext,
    private readonly server: Sandbox,
    /** The server listens on a separate port for each device, so that a single device can go offline. */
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
    // On the simulated phone, the wide layout runs on a tablet, which has a touch screen, too.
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

  /** Opens another window with the app, which is signed in like the first one. */
  async openPage(): Promise<Page> {
    // Open a window instead of a tab, because browsers render background tabs less often.
    const [page] = await Promise.all([
      this.context.waitForEvent("page"),
      this.page.evaluate(() => void open("about:blank", "", "popup,noopener")),
    ]);
    this.listenToErrors(page);
    await page.setViewportSize(this.page.viewportSize() ?? SIZES.phone);
    await page.goto("/");
    return page;
  }

  /** Rotates the tablet, or resizes the window, once the app has reacted to everything that the user did before. */
  async resize(layout: Layout): Promise<void> {
    await waitUntilInputHandled(this.page);
    await this.page.setViewportSize(SIZES[layout]);
    // The page only learns its new size with the next frame.
    await this.page.evaluate(
      () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))),
    );
  }

  /**
   * Taps or clicks a control. Checks twice that the control has stopped moving, because a control that is about to
   * slide in stands still for a moment first.
   */
  async press(control: Locator, { trial } = { trial: false }): Promise<void> {
    const press = (isTrial: boolean) =>
      this.hasTouch ? control.tap({ trial: isTrial }) : control.click({ trial: isTrial });
    await press(true);
    if (trial) {
      return;
    }
    const faults = await this.page.evaluate(findControlProblems);
    if (faults.length > 0) {
      throw new Error(`The screen has faults: ${faults.join("; ")}`);
    }
    const { x = 0, y = 0, width = 0, height = 0 } = (await control.boundingBox()) ?? {};
    const place = { x: x + width / 2, y: y + height / 2 };
    const { latestPress } = this;
    if (Math.hypot(place.x - latestPress.x, place.y - latestPress.y) < width + height) {
      // Without this pause, the app would take the press for the second half of a double press.
      await this.page.waitForTimeout(Math.max(0, latestPress.at + DOUBLE_PRESS_INTERVAL - Date.now()));
    }
    const isIgnored = control
      .page()
      .evaluate(waitForIgnoredPress)
      .catch(() => false);
    await press(false);
    this.latestPress = { ...place, at: Date.now() };
    if (await isIgnored) {
      await this.press(control);
    }
  }

  /** Saves values in the app's encrypted storage. */
  async storeSecrets(secrets: Record<string, string>): Promise<void> {
    await this.storePreferences(
      Object.fromEntries(Object.entries(secrets).map(([name, value]) => [`secret.${name}`, value])),
    );
  }

  /** Saves values in the app's preferences. */
  async storePreferences(values: Record<string, string>): Promise<void> {
    Object.assign(this.stored, values);
    const localStorage = Object.entries(this.stored).map(([name, value]) => ({ name, value }));
    await this.context.setStorageState({
      cookies: [],
      origins: [{ origin: new URL(this.line.url).origin, localStorage }],
    });
  }

  /** Covers the camera, so that it no longer sees a QR code. Takes effect when the app is opened the next time. */
  async coverCamera(): Promise<void> {
    await this.context.addInitScript(() => {
      // Only the simulated phone reads this value. For browsers, replace the camera's video with a black one.
      localStorage.setItem("secret.coveredCamera", "yes");
      navigator.mediaDevices.getUserMedia = async () => {
        const picture = document.createElement("canvas");
        picture.getContext("2d")?.fillRect(0, 0, picture.width, picture.height);
        return picture.captureStream();
      };
    });
  }

  async goOffline(): Promise<void> {
    // Without this permission, a page served by `route.fulfill` can't connect to the server on this computer.
    await this.context.grantPermissions(["local-network-access"]);
    // Unlike a web page, an installed app opens without a network. So serve its files from the disk.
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

  /**
   * Sends the app to the background, or brings it back. This has to be simulated, because a headless browser treats
   * every page as visible.
   */
  async setVisible(isVisible: boolean): Promise<void> {
    await this.page.evaluate(
      (state) => {
        Object.defineProperty(document, "visibilityState", { value: state, configurable: true });
        document.dispatchEvent(new Event("visibilitychange"));
      },
      isVisible ? "visible" : "hidden",
    );
  }

  /** Simulates a user who copies something in another app and comes back. */
  async copyInOtherApp(text: string): Promise<void> {
    await this.setVisible(false);
    await this.page.evaluate((copied) => navigator.clipboard.writeText(copied), text);
    await this.setVisible(true);
  }

  /**
   * Ends the app on the simulated phone, where a push message can start it again. In a browser, this only hides the
   * page, because nothing could start a closed page.
   */
  async closeApp(): Promise<void> {
    await this.setVisible(false);
    await this.page.evaluate(() => dispatchEvent(new Event("end")));
  }

  /** Takes effect when the app is opened the next time. */
  async allowNotifications(): Promise<void> {
    // Chromium's headless shell never allows notifications, so tell the app that they are allowed.
    await this.context.addInitScript(() =>
      Object.defineProperty(Notification, "permission", { value: "granted" }),
    );
  }

  /** Returns the texts of the notifications on the device. */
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

  /** Starts the closed app by pressing a notification. */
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
