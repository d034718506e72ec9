/*
 * Drives the app to chosen screens and writes image files into the documentation folder. Single
 * pictures go through one helper that waits for a stable screenshot and saves it under a name
 * built from the theme, the layout or the gallery group. The contact sheets need two passes: a
 * visit to the routes first fills a map from route kind to image, and then a separate browser page
 * lays those images out as a grid for each area. The second pass depends on the first one having
 * finished.
 */
import { writeFileSync } from "node:fs";
import { join } from "node:path";
import { kindToNameMap, RouteKind } from "core/routeModel";
import { exchangeRoutes } from "core/routes/exchangeRoutes";
import { generalRoutes } from "core/routes/generalRoutes";
import { historyRoutes } from "core/routes/historyRoutes";
import { limitRoutes } from "core/routes/limitRoutes";
import { profileRoutes } from "core/routes/profileRoutes";
import { receiveRoutes } from "core/routes/receiveRoutes";
import { securityRoutes } from "core/routes/securityRoutes";
import { sendRoutes } from "core/routes/sendRoutes";
import { sessionRoutes } from "core/routes/sessionRoutes";
import type { Page } from "playwright-core";
import { describe, expect } from "vitest";
import {
  ensurePhoneFont,
  flow,
  GALLERY_FOLDER,
  type Look,
  runInEachLayout,
  runInEachTheme,
  takeStableScreenshot,
} from "./harness";
import { visitRoutes } from "./routes/visitRoutes";

// Takes the pictures for the documentation.

const DOCS = join(import.meta.dirname, "../../docs");

/**
 * Each key becomes part of a file name, such as screens/wallets-phone.jpg, so renaming a key
 * changes the path that the documentation has to use. From the route objects, only the keys are
 * read below, and each is looked up in RouteKind.
 */
const AREAS = {
  wallets: generalRoutes,
  receive: receiveRoutes,
  send: sendRoutes,
  exchange: exchangeRoutes,
  history: historyRoutes,
  security: securityRoutes,
  sessions: sessionRoutes,
  limits: limitRoutes,
  profile: profileRoutes,
};

ensurePhoneFont();
flow.override("pixelRatio", 2);

/**
 * Replaces an existing picture of the same name. The target folder has to exist, because
 * writeFileSync doesn't create it.
 */
async function takePicture(page: Page, name: string): Promise<void> {
  writeFileSync(join(DOCS, `${name}.png`), await takeStableScreenshot(page));
}

/**
 * Leaves the light theme without a suffix, which gives welcome.png and welcome-dark.png.
 */
const nameAfter = (look: Look) => (look.theme === "dark" ? "-dark" : "");

runInEachTheme(() => {
  flow("takes pictures of the welcome and PIN screens", async ({ fundedUser, look, device: { page } }) => {
    const suffix = nameAfter(look);
    await fundedUser.openApp();
    await fundedUser.canPress("welcomeScreen.login");
    await takePicture(page, `welcome${suffix}`);
    await fundedUser.signInWithGoogle();
    await fundedUser.sees("checkPinScreen.title");
    await takePicture(page, `pin${suffix}`);
  });
});

runInEachLayout(() => {
  flow("takes a picture of the wallet list", async ({ fundedUser, layout, device: { page } }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.sees("Bitcoin");
    await takePicture(page, layout === "wide" ? "wide-wallets" : "wallets");
  });
});

describe("in low resolution", () => {
  flow.override("pixelRatio", 1);

  runInEachLayout(() => {
    flow("takes one picture of all screens in each area", async ({ twoFaUser, layout, server, browser }) => {
      const pictures = new Map<string, Buffer>();
      await visitRoutes(twoFaUser, layout, server, async (kind, page) => {
        if (kind === RouteKind.PROMPT_CONFIRMATION_FOR_EXCHANGE_ROUTE) {
          // This button is disabled at first, to give the user time to read.
          await expect.poll(() => page.getByTestId("exchange-submit-btn").isEnabled()).toBe(true);
        }
        // Keyed by kind, so a later visit to the same kind would replace the earlier picture.
        pictures.set(kind, await takeStableScreenshot(page));
      });
      // With a page width of 1600, margins of 16 and gaps of 16, six columns get (1600 - 32 - 80)
      // / 6 = 248 pixels each, and two columns get (1600 - 32 - 16) / 2 = 776.
      const columns = layout === "phone" ? 6 : 2;
      // The height of 100 is just a lower bound, as the full-page screenshot grows with the grid.
      const sheet = await browser.newPage({ viewport: { width: 1600, height: 100 } });
      for (const [area, routes] of Object.entries(AREAS)) {
        // Returning an empty array makes flatMap drop the entry, so a route without a name or a
        // picture leaves no hole in the grid.
        const frames = Object.keys(routes).flatMap((key) => {
          const kind = RouteKind[key as keyof typeof RouteKind];
          const name = kindToNameMap[kind];
          const picture = pictures.get(kind)?.toString("base64");
          return name && picture
            ? `<figure><img src="data:image/png;base64,${picture}"><figcaption>${name}</figcaption></figure>`
            : [];
        });
        await sheet.setContent(
          `<!doctype html>
          <style>
            body { display: grid; grid-template-columns: repeat(${columns}, 1fr); gap: 16px; margin: 16px; background: #888; }
            figure { margin: 0; font: 12px sans-serif; color: #fff; overflow: hidden; }
            img { width: 100%; }
          </style>${frames.join("")}`,
        );
        // Waits until the images are decoded, so that none is blank in the screenshot. A broken
        // image rejects here and fails the flow.
        await sheet.evaluate(() => Promise.all([...document.images].map((image) => image.decode())));
        await sheet.screenshot({
          path: join(DOCS, `screens/${area}-${layout}.jpg`),
          quality: 80,
          fullPage: true,
        });
      }
      await sheet.close();
    });
  });
});

describe("the gallery", () => {
  flow.override("appFolder", GALLERY_FOLDER);

  flow.for(["buttons", "rows", "currencies"])(
    "takes a picture of the group %s",
    async (group, { device: { page } }) => {
      await page.setViewportSize({ width: 800, height: 900 });
      await page.goto(`/?group=${group}&width=390`);
      // The call to all() lists the frames that exist at that moment and doesn't wait for them to
      // load. Waiting inside each one keeps half-loaded groups out of the picture.
      for (const frame of await page.locator("iframe").all()) {
        await frame.contentFrame().getByTestId("page").waitFor();
      }
      await takePicture(page, `gallery-${group}`);
    },
  );
});
