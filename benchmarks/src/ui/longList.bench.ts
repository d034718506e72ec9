import type { Browser } from "playwright-core";
import { createSandbox } from "sandbox";
import { getMainThreadBusyTime, launch, openPhoneSizedPage } from "../app/browser";
import { bundle } from "../app/bundles";
import type { Result } from "../main";
import { median } from "../median";

const WINDOW = { width: 1280, height: 844 };
/**
 * The height of 300 rows in pixels, and the scrolling speed in pixels per second. A full screen passes in less than
 * half a second.
 */
const HEIGHT = 18_300;
const SPEED = 2000;
const ROUNDS = 7;

/**
 * Records the longest frame. This code runs in the browser. It's a string, because functions in this file are compiled
 * for Node.
 */
const WATCH_FRAMES = `(() => {
  window.longestFrame = 0;
  let latest = performance.now();
  const watch = (now) => {
    window.longestFrame = Math.max(window.longestFrame, now - latest);
    latest = now;
    requestAnimationFrame(watch);
  };
  requestAnimationFrame(watch);
})()`;

/**
 * Scrolls through the rows. Returns how long this keeps the main thread busy, and the longest frame in milliseconds.
 */
async function scroll(browser: Browser, url: string, group: string) {
  const { context, page, devTools } = await openPhoneSizedPage(browser, 4);
  await page.setViewportSize(WINDOW);
  await page.goto(`${url}/?group=${group}&theme=light`);
  await page.getByTestId("long-list").waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate(WATCH_FRAMES);
  const start = await getMainThreadBusyTime(devTools);
  await devTools.send("Input.synthesizeScrollGesture", {
    x: 300,
    y: 400,
    yDistance: -HEIGHT,
    speed: SPEED,
    gestureSourceType: "mouse",
  });
  const work = (await getMainThreadBusyTime(devTools)) - start;
  const longestFrame = await page.evaluate<number>("window.longestFrame");
  await context.close();
  return { work, longestFrame };
}

/**
 * Compares scrolling through a list of currencies and their charts with scrolling through a list that only has a text
 * in each row.
 */
export async function run(): Promise<Result[]> {
  const sandbox = createSandbox({ appFolder: await bundle("gallery") });
  const [{ url }, browser] = await Promise.all([sandbox.listen(), launch()]);
  const ratios: number[] = [];
  const longestFrames: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const texts = await scroll(browser, url, "longTextList");
    const currencies = await scroll(browser, url, "longCurrencyList");
    ratios.push(currencies.work / texts.work);
    longestFrames.push(currencies.longestFrame);
  }
  await Promise.all([browser.close(), sandbox.close()]);
  return [
    {
      name: "ui: processor time for scrolling currencies, compared to plain text",
      ratio: median(ratios),
      limit: 2,
    },
    {
      name: "ui: milliseconds of the longest frame while scrolling currencies, on a 4 times slower processor",
      // Use the best round. Other programs on this machine only delay frames in some rounds, but a row that renders
      // slowly delays them in every round.
      ratio: Math.min(...longestFrames),
      limit: 400,
    },
  ];
}
