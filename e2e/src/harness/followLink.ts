import type { Page } from "playwright-core";

/** Opens a link in the app, as if the user had pressed it in another app. */
export async function followLink(page: Page, link: string): Promise<void> {
  await page.evaluate((detail) => dispatchEvent(new CustomEvent("link", { detail })), link);
}
