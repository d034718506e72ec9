import type { Browser } from "playwright-core";
import { createSandbox } from "sandbox";
import { launch, openPhone } from "../app/browser";
import { bundle } from "../app/bundles";
import type { Result } from "../main";
import { median } from "../median";

const TABLET = { width: 900, height: 844 };
/** Pixels of 300 rows, and per second: every screen passes in less than half of one. */
const HEIGHT = 18_300;
const SPEED = 2000;
/** A single way is short enough for another program to spoil it. */
const ROUNDS = 7;

/** As text, since what runs here is compiled for Node. */
const COUNT_FRAMES = `(() => {
  window.frameCount = { all: 0, late: 0 };
  let latest = performance.now();
  const count = (now) => {
    window.frameCount.all += 1;
    window.frameCount.late += now - latest > 32 ? 1 : 0;
    latest = now;
    requestAnimationFrame(count);
  };
  requestAnimationFrame(count);
})()`;

/** Scrolls through the rows and tells how many of the page's frames, in percent, took over 32 ms. */
async function scroll(browser: Browser, url: string, group: string): Promise<number> {
  const { context, page, devTools } = await openPhone(browser, 4);
  await page.setViewportSize(TABLET);
  await page.goto(`${url}/?group=${group}&theme=light`);
  await page.getByTestId("long-list").waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate(COUNT_FRAMES);
  await devTools.send("Input.synthesizeScrollGesture", {
    x: 300,
    y: 400,
    yDistance: -HEIGHT,
    speed: SPEED,
    gestureSourceType: "mouse",
  });
  const { all, late } = await page.evaluate<{ all: number; late: number }>("window.frameCount");
  await context.close();
  return (100 * late) / all;
}

/** A list of currencies with their charts, against the same list with a text in each row. */
export async function run(): Promise<Result[]> {
  const sandbox = createSandbox({ appFolder: await bundle("gallery") });
  const [{ url }, browser] = await Promise.all([sandbox.listen(), launch()]);
  const differences: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const texts = await scroll(browser, url, "longTextList");
    differences.push((await scroll(browser, url, "longCurrencyList")) - texts);
  }
  await Promise.all([browser.close(), sandbox.close()]);
  return [
    {
      name: "ui: percentage points more late frames while currencies scroll than with texts alone",
      ratio: median(differences),
      limit: 1,
    },
  ];
}
