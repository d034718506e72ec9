import type { Page } from "playwright-core";

/** Takes a screenshot once nothing on the page moves any more. */
export async function takeStableScreenshot(page: Page): Promise<Buffer> {
  let previous: Buffer;
  let latest = await page.screenshot();
  do {
    previous = latest;
    latest = await page.screenshot();
  } while (!latest.equals(previous));
  return latest;
}
