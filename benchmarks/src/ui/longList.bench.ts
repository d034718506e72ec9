import type { Browser } from "playwright-core";
import { createSandbox } from "sandbox";
import { launch, openPhone } from "../app/browser";
import { bundle } from "../app/bundles";
import type { Result } from "../main";

const ROUNDS = 2;
const TABLET = { width: 900, height: 844 };
/** Pixels of all 1,000 rows, and per second: every screen passes in less than half of one. */
const HEIGHT = 61_000;
const SPEED = 2000;
/** Milliseconds between two frames, of which one was left out in between. */
const LATE = 32;

/** As text, since what runs here is compiled for Node. */
const COUNT_GAPS = `(() => {
  const list = document.querySelector('[data-testid="long-list"]');
  window.looks = { all: 0, gaps: 0 };
  const look = () => {
    const { left, bottom } = list.getBoundingClientRect();
    const cell = document.elementFromPoint(left + 20, bottom - 20)?.closest('[data-testid="long-list"] > div > div');
    window.looks.all += 1;
    window.looks.gaps += cell?.firstElementChild ? 0 : 1;
  };
  setInterval(look, 100);
})()`;

/** Scrolls from end to end. Shares in percent: of the frames that came late, and of the looks that found no row. */
async function scroll(browser: Browser, url: string, group: string) {
  const { context, page, devTools } = await openPhone(browser, 4);
  await page.setViewportSize(TABLET);
  await page.goto(`${url}/?group=${group}&theme=light`);
  await page.getByTestId("long-list").waitFor();
  await page.waitForTimeout(1000);
  await page.evaluate(COUNT_GAPS);
  // The frames that the user sees. The browser goes on scrolling while the page works on its next rows.
  await browser.startTracing(page, { categories: ["disabled-by-default-devtools.timeline.frame"] });
  await devTools.send("Input.synthesizeScrollGesture", {
    x: 300,
    y: 400,
    yDistance: -HEIGHT,
    speed: SPEED,
    gestureSourceType: "mouse",
  });
  const trace = await browser.stopTracing();
  const { all, gaps } = await page.evaluate<{ all: number; gaps: number }>("window.looks");
  await context.close();

  const { traceEvents }: { traceEvents: { name: string; ts: number }[] } = JSON.parse(trace.toString());
  const shownAt = traceEvents.filter(({ name }) => name === "DrawFrame").map(({ ts }) => ts / 1000);
  const times = shownAt.sort((a, b) => a - b).map((at, index) => at - (shownAt[index - 1] ?? at));
  return {
    late: (100 * times.filter((time) => time > LATE).length) / times.length,
    empty: (100 * gaps) / all,
  };
}

/** A list of currencies with their charts, against the same list with a text in each row. */
export async function run(): Promise<Result[]> {
  const sandbox = createSandbox({ appFolder: await bundle("gallery") });
  const [{ url }, browser] = await Promise.all([sandbox.listen(), launch()]);
  const more = { late: 0, empty: 0 };
  for (let round = 0; round < ROUNDS; round += 1) {
    const texts = await scroll(browser, url, "longTextList");
    const currencies = await scroll(browser, url, "longCurrencyList");
    more.late += (currencies.late - texts.late) / ROUNDS;
    more.empty += (currencies.empty - texts.empty) / ROUNDS;
  }
  await Promise.all([browser.close(), sandbox.close()]);
  const against = "than with texts alone, in percentage points";
  return [
    { name: `ui: late frames while currencies scroll, more ${against}`, ratio: more.late, limit: 1 },
    { name: `ui: missing rows while currencies scroll, more ${against}`, ratio: more.empty, limit: 1 },
  ];
}
