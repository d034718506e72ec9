import type { Page } from "playwright-core";

/** Presses a link in another app. */
export async function followLink(page: Page, link: string): Promise<void> {
  await page.evaluate((detail) => dispatchEvent(new CustomEvent("link", { detail })), link);
}
