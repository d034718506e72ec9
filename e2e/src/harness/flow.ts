import { join } from "node:path";
import { chromium } from "playwright-core";
import { createSandbox } from "sandbox";
import { describe, test } from "vitest";
import { APP_FOLDER, FAILURES_FOLDER } from "./buildApp";
import { findChromium } from "./findChromium";
import { type Look, Phone } from "./Phone";
import { User } from "./User";

const LIGHT: Look = { theme: "light", language: "en" };
const DARK: Look = { theme: "dark", language: "de" };

/**
 * A test in the words of its user, with a phone and a server of its own. It fails on errors that the user doesn't see,
 * too, and leaves a picture of the screen on which it failed.
 */
export const flow = test
  // biome-ignore lint/correctness/noEmptyPattern: Vitest reads here what a fixture needs.
  .extend("browser", { scope: "file" }, async ({}, { onCleanup }) => {
    const browser = await chromium.launch({ executablePath: findChromium(), args: ["--no-sandbox"] });
    onCleanup(() => browser.close());
    return browser;
  })
  .extend("look", LIGHT)
  .extend("appFolder", APP_FOLDER)
  .extend("server", async ({ appFolder }, { onCleanup }) => {
    const server = createSandbox({ appFolder });
    onCleanup(() => server.close());
    return server;
  })
  .extend("phone", async ({ browser, look, appFolder, server, task }, { onCleanup }) => {
    const { url } = await server.listen();
    const phone = await Phone.create(browser, look, new URL(url).origin, appFolder);
    onCleanup(async () => {
      const { errors, page } = phone;
      if (errors.length > 0 || task.result?.state === "fail") {
        await page.screenshot({
          path: join(FAILURES_FOLDER, `${task.fullTestName.replace(/\W+/g, " ")}.png`),
        });
      }
      await phone.close();
      if (errors.length > 0) {
        throw new Error(`The page reported:\n${errors.join("\n")}`);
      }
    });
    return phone;
  })
  .extend("newUser", ({ phone, look, server }) => new User(phone, "ada", look, server))
  .extend("fundedUser", ({ phone, look, server }) => new User(phone, "demo", look, server))
  .extend("twoFaUser", ({ phone, look, server }) => new User(phone, "demo2fa", look, server));

/** Walks them in light and in dark, each in a language of its own. */
export function inEachLook(flows: () => void): void {
  for (const look of [LIGHT, DARK]) {
    describe(`${look.theme} ${look.language}`, () => {
      flow.override("look", look);
      flows();
    });
  }
}
