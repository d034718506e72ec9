import type { Browser } from "playwright-core";
import { createSandbox } from "sandbox";
import type { Result } from "../main";
import { median } from "../median";
import { launch, openPhone } from "./browser";
import { bundle } from "./bundles";

/** Milliseconds that the splash takes, however fast the app is there. */
const SPLASH = 900;
const ROUNDS = 9;

/** As text, since what runs here is compiled for Node. */
const NOTE_WHEN_USABLE = `(testId) => {
  const look = () => {
    const element = document.querySelector('[data-testid="' + testId + '"]');
    const { x = 0, y = 0, width = 0, height = 0 } = element?.getBoundingClientRect() ?? {};
    if (element?.contains(document.elementFromPoint(x + width / 2, y + height / 2))) {
      window.usableAfter = performance.now();
    } else {
      requestAnimationFrame(look);
    }
  };
  requestAnimationFrame(look);
}`;

/** Milliseconds from opening the page until a press on the control would reach it. */
async function timeUntilUsable(browser: Browser, url: string, control: string, slowdown: number) {
  const { context, page } = await openPhone(browser, slowdown);
  await page.addInitScript({ content: `(${NOTE_WHEN_USABLE})("${control}")` });
  await page.goto(url);
  const usableAfter = await page.waitForFunction("window.usableAfter");
  const time = Number(await usableAfter.jsonValue());
  await context.close();
  return time;
}

/** The way to the welcome screen, against a page with nothing but the libraries that every such app needs. */
export async function run(): Promise<Result[]> {
  const [appFolder, emptyFolder] = await Promise.all([bundle("app"), bundle("emptyPage")]);
  const [app, empty] = [createSandbox({ appFolder }), createSandbox({ appFolder: emptyFolder })];
  const [{ url: appUrl }, { url: emptyUrl }] = await Promise.all([app.listen(), empty.listen()]);
  const browser = await launch();
  const results: Result[] = [];
  for (const slowdown of [1, 4]) {
    const times = { app: [] as number[], empty: [] as number[] };
    for (let round = 0; round < ROUNDS; round += 1) {
      times.app.push((await timeUntilUsable(browser, appUrl, "login-btn", slowdown)) - SPLASH);
      times.empty.push(await timeUntilUsable(browser, emptyUrl, "start", slowdown));
    }
    results.push({
      name: `app: opening it, against an empty page${slowdown > 1 ? `, on a processor ${slowdown} times slower` : ""}`,
      ratio: median(times.app) / median(times.empty),
      limit: 1.5,
    });
  }
  await Promise.all([browser.close(), app.close(), empty.close()]);
  return results;
}
