import type { Page } from "playwright-core";

/**
 * Waits until the simulated phone has handled everything that the user has done so far. In a browser, this is always the
 * case.
 */
export async function waitUntilInputHandled(page: Page): Promise<void> {
  await page.locator("body:not([aria-hidden=true])").waitFor({ state: "attached" });
}
