import { writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { describe } from "vitest";
import { findPhoneFont, flow, GALLERY_FOLDER, inEachLook } from "./harness";

// Takes the pictures of the documentation.

const DOCS = join(import.meta.dirname, "../../docs");

findPhoneFont();
flow.override("pixelRatio", 2);

/** Waits until nothing moves any more. */
async function takePicture(page: Page, name: string): Promise<void> {
  let previous: Buffer;
  let latest = await page.screenshot();
  do {
    previous = latest;
    latest = await page.screenshot();
  } while (!latest.equals(previous));
  writeFileSync(join(DOCS, `${name}.png`), latest);
}

inEachLook(() => {
  flow("the main screens", async ({ fundedUser, look, device: { page } }) => {
    const suffix = look.theme === "dark" ? "-dark" : "";
    await fundedUser.openApp();
    await fundedUser.canPress("welcomeScreen.login");
    await takePicture(page, `welcome${suffix}`);
    await fundedUser.signInWithGoogle();
    await fundedUser.sees("checkPinScreen.title");
    await takePicture(page, `pin${suffix}`);
    await fundedUser.enterPin("1234");
    await fundedUser.sees("Bitcoin");
    await takePicture(page, `wallets${suffix}`);
    await fundedUser.press("coinFilter.All");
    await fundedUser.sees("coinFilter.Title");
    await takePicture(page, `filter${suffix}`);
  });
});

describe("the gallery", () => {
  flow.override("appFolder", GALLERY_FOLDER);

  flow.for(["buttons", "rows", "currencies"])("%s", async (group, { device: { page } }) => {
    await page.setViewportSize({ width: 800, height: 900 });
    await page.goto(`/?group=${group}&width=390`);
    for (const frame of await page.locator("iframe").all()) {
      await frame.contentFrame().getByTestId("page").waitFor();
    }
    await takePicture(page, `gallery-${group}`);
  });
});
