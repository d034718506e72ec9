import {
  type Browser,
  type BrowserContext,
  type CDPSession,
  chromium,
  type Locator,
  type Page,
} from "playwright-core";

/** Launches the browser that the end-to-end tests use. */
export async function launch(args: string[] = []): Promise<Browser> {
  const { findChromium } = await import("e2e/src/harness/findChromium");
  return chromium.launch({ executablePath: findChromium(), args });
}

/**
 * Opens an empty page in a new browser context with the size of a phone. Slows the processor down by the factor
 * `slowdown`.
 */
export async function openPhoneSizedPage(
  browser: Browser,
  slowdown = 1,
): Promise<{ context: BrowserContext; page: Page; devTools: CDPSession }> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: "en" });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send("Emulation.setCPUThrottlingRate", { rate: slowdown });
  await devTools.send("Performance.enable", { timeDomain: "threadTicks" });
  return { context, page, devTools };
}

/** Returns how many seconds the page has kept its main thread busy, regardless of what else runs on this machine. */
export async function getMainThreadBusyTime(devTools: CDPSession): Promise<number> {
  const { metrics } = await devTools.send("Performance.getMetrics");
  return metrics.find(({ name }) => name === "TaskDuration")?.value ?? Number.NaN;
}

/** Waits before the click, because the app may ignore the second of two quick clicks. */
export async function press(control: Locator): Promise<void> {
  await control.page().waitForTimeout(500);
  await control.click();
}

export async function signInWithGoogle(page: Page, account: string): Promise<void> {
  await press(page.getByTestId("login-btn"));
  const opening = page.waitForEvent("popup");
  await press(page.getByTestId("login-google-btn"));
  const provider = await opening;
  await provider.getByPlaceholder("any name").fill(account);
  await provider.getByRole("button", { name: "Continue" }).click();
  await page.getByText("Enter your PIN code").waitFor();
}

export async function enterPin(page: Page): Promise<void> {
  await page.keyboard.type("1234");
}
