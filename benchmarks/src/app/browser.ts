import {
  type Browser,
  type BrowserContext,
  type CDPSession,
  chromium,
  type Locator,
  type Page,
} from "playwright-core";

/** The browser that the flows of `e2e` take. */
export async function launch(args: string[] = []): Promise<Browser> {
  const { findChromium } = await import("e2e/src/harness/findChromium");
  return chromium.launch({ executablePath: findChromium(), args });
}

/** A new visitor with a phone, whose processor may be slower than ours. */
export async function openPhone(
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

/** Seconds that the page has kept its main thread busy, whatever else runs on this machine. */
export async function getBusyTime(devTools: CDPSession): Promise<number> {
  const { metrics } = await devTools.send("Performance.getMetrics");
  return metrics.find(({ name }) => name === "TaskDuration")?.value ?? Number.NaN;
}

/** Waits first: soon after another press this one would pass for the second half of a double one. */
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
