import { writeFileSync } from "node:fs";
import { join } from "node:path";
import type { Page } from "playwright-core";
import { describe } from "vitest";
import { findPhoneFont, flow, GALLERY_FOLDER, inEachLook, type Look } from "./harness";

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

const nameAfter = (look: Look) => (look.theme === "dark" ? "-dark" : "");

inEachLook(() => {
  flow("the way in", async ({ fundedUser, look, device: { page } }) => {
    const suffix = nameAfter(look);
    await fundedUser.openApp();
    await fundedUser.canPress("welcomeScreen.login");
    await takePicture(page, `welcome${suffix}`);
    await fundedUser.signInWithGoogle();
    await fundedUser.sees("checkPinScreen.title");
    await takePicture(page, `pin${suffix}`);
    await fundedUser.enterPin("1234");
    await fundedUser.press("coinFilter.All");
    await fundedUser.sees("coinFilter.Title");
    await takePicture(page, `filter${suffix}`);
  });
});

describe.each([
  { layout: "phone", prefix: "", pixelRatio: 2 },
  { layout: "wide", prefix: "wide-", pixelRatio: 1 },
] as const)("$layout", ({ layout, prefix, pixelRatio }) => {
  flow.override({ layout, pixelRatio });

  inEachLook(() => {
    flow("the main screens", async ({ fundedUser, look, device: { page } }) => {
      const suffix = nameAfter(look);
      await fundedUser.returnAfter("minutes");
      await fundedUser.sees("Bitcoin");
      await takePicture(page, `${prefix}wallets${suffix}`);
      await fundedUser.open("receive");
      await fundedUser.press("Bitcoin");
      await fundedUser.sees("receiveCryptoScreen.warning.bitcoin.text");
      await takePicture(page, `${prefix}receive${suffix}`);
    });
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
