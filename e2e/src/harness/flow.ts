import { join } from "node:path";
import { chromium } from "playwright-core";
import { createSandbox } from "sandbox";
import { describe, test } from "vitest";
import { APP_FOLDER, FAILURES_FOLDER } from "./buildApp";
import { Device, type Layout, type Look } from "./Device";
import { CAMERA_ARGUMENTS } from "./fakeCamera";
import { findChromium } from "./findChromium";
import { User } from "./User";

const LIGHT: Look = { theme: "light", language: "en" };
const DARK: Look = { theme: "dark", language: "de" };

/**
 * A test from the user's point of view, with its own server and devices. It also fails on errors that the user doesn't
 * see. A failed flow leaves a screenshot of each device.
 */
export const flow = test
  // biome-ignore lint/correctness/noEmptyPattern: Vitest reads from this parameter which fixtures are needed.
  .extend("browser", { scope: "file" }, async ({}, { onCleanup }) => {
    const browser = await chromium.launch({
      executablePath: findChromium(),
      args: ["--no-sandbox", ...CAMERA_ARGUMENTS],
    });
    onCleanup(() => browser.close());
    return browser;
  })
  .extend("look", LIGHT)
  .extend("layout", "phone" as Layout)
  .extend("pixelRatio", 1)
  .extend("appFolder", APP_FOLDER)
  .extend("server", async ({ appFolder }, { onCleanup }) => {
    const server = createSandbox({ appFolder });
    onCleanup(() => server.close());
    return server;
  })
  .extend(
    "openDevice",
    async ({ browser, look, layout, pixelRatio, appFolder, server, task }, { onCleanup }) => {
      const devices: Device[] = [];
      onCleanup(async () => {
        const errors = devices.flatMap((device) => device.errors);
        for (const [index, device] of devices.entries()) {
          if (errors.length > 0 || task.result?.state === "fail") {
            const name = `${task.fullTestName.replace(/\W+/g, " ")}${index === 0 ? "" : ` ${index + 1}`}`;
            await device.page.screenshot({ path: join(FAILURES_FOLDER, `${name}.png`) });
          }
          await device.close();
        }
        if (errors.length > 0) {
          throw new Error(`The page reported:\n${errors.join("\n")}`);
        }
      });
      return async () => {
        const device = await Device.create(browser, look, layout, pixelRatio, server, appFolder);
        devices.push(device);
        return device;
      };
    },
  )
  .extend("device", ({ openDevice }) => openDevice())
  .extend("newUser", ({ device, look, server }) => new User(device, "ada", look, server))
  .extend("longTimeUser", ({ device, look, server }) => new User(device, "life", look, server))
  .extend("fundedUser", ({ device, look, server }) => new User(device, "demo", look, server))
  /** The same accounts as `newUser` and `fundedUser`, but on a second device. */
  .extend(
    "newUserElsewhere",
    async ({ openDevice, look, server }) => new User(await openDevice(), "ada", look, server),
  )
  .extend(
    "fundedUserElsewhere",
    async ({ openDevice, look, server }) => new User(await openDevice(), "demo", look, server),
  )
  .extend("twoFaUser", ({ device, look, server }) => new User(device, "demo2fa", look, server));

/**
 * Runs the flows on a phone, first in light mode and English, then in dark mode and German. Use this for flows that
 * depend on colours and texts.
 */
export function runInEachTheme(flows: () => void): void {
  for (const look of [LIGHT, DARK]) {
    describe(`${look.theme} ${look.language}`, () => {
      flow.override("look", look);
      flows();
    });
  }
}

/** Runs the flows in one layout. Each layout has its own theme and language. */
export function runInLayout(layout: Layout, flows: () => void): void {
  const look = layout === "phone" ? LIGHT : DARK;
  describe(`${layout} ${look.theme} ${look.language}`, () => {
    flow.override("layout", layout);
    flow.override("look", look);
    flows();
  });
}

/**
 * Runs the flows on a phone, and then in a wide window. Long flows have a separate file for each layout instead, so
 * that both run at the same time.
 */
export function runInEachLayout(flows: () => void): void {
  runInLayout("phone", flows);
  runInLayout("wide", flows);
}
