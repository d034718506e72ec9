import type { Browser } from "playwright-core";
import { createSandbox } from "sandbox";
import type { Result } from "../main";
import { median } from "../median";
import { launch, openPhone } from "./browser";
import { bundle } from "./bundles";

/** Milliseconds that the splash takes, however fast the app is there. */
const SPLASH = 900;
const ROUNDS = 15;

/** As text, since what runs here is compiled for Node. */
const TELL_WHEN_USABLE = `(testId) => {
  const observer = new MutationObserver(() => {
    const element = document.querySelector('[data-testid="' + testId + '"]');
    const { x = 0, y = 0, width = 0, height = 0 } = element?.getBoundingClientRect() ?? {};
    if (element?.contains(document.elementFromPoint(x + width / 2, y + height / 2))) {
      observer.disconnect();
      console.info("usable after", performance.now());
    }
  });
  observer.observe(document, { childList: true, subtree: true });
}`;

/** Milliseconds from opening the page until a press on the control would reach it. */
async function timeUntilUsable(browser: Browser, url: string, control: string, slowdown: number) {
  const { context, page } = await openPhone(browser, slowdown);
  await page.addInitScript({ content: `(${TELL_WHEN_USABLE})("${control}")` });
  // A question from outside would hold the page up.
  const telling = page.waitForEvent("console", (message) => message.text().startsWith("usable after"));
  await page.goto(url);
  const time = Number((await telling).text().split(" ").pop());
  await context.close();
  return time;
}

/** The way to the welcome screen, against a page with nothing but the libraries that every such app needs. */
export async function run(): Promise<Result[]> {
  const [appFolder, emptyFolder] = await Promise.all([bundle("app"), bundle("emptyPage")]);
  const [app, empty] = [createSandbox({ appFolder }), createSandbox({ appFolder: emptyFolder })];
  const [{ url: appUrl }, { url: emptyUrl }] = await Promise.all([app.listen(), empty.listen()]);
  // Else the engine reads the whole bundle once more for the developer tools, at the first error that a library catches.
  const browser = await launch(["--js-flags=--no-enable-lazy-source-positions"]);
  const results: Result[] = [];
  for (const slowdown of [1, 4]) {
    const ratios: number[] = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      const time = (await timeUntilUsable(browser, appUrl, "login-btn", slowdown)) - SPLASH;
      ratios.push(time / (await timeUntilUsable(browser, emptyUrl, "start", slowdown)));
    }
    results.push({
      name: `app: opening it, against an empty page${slowdown > 1 ? `, on a processor ${slowdown} times slower` : ""}`,
      ratio: median(ratios),
      limit: 1.5,
    });
  }
  await Promise.all([browser.close(), app.close(), empty.close()]);
  return results;
}
