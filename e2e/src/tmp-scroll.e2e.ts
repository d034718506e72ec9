/*
 * Scrolls the history list down to its oldest rows in each layout while it records frame times,
 * and has a transaction arrive on the way. It logs its measurements and saves a screenshot instead
 * of asserting anything, so the flow only fails if a step throws or takes too long. The frame
 * times live on `window`, so the recorder has to start before the scrolling, and a page reload
 * would lose them.
 */
import { flow, inEachLayout } from "./harness";
import { User } from "./harness/User";

inEachLayout(() => {
  flow("scrolls", { timeout: 120_000 }, async ({ device, look, layout, server }) => {
    const user = new User(device, "life", look, server);
    const { page } = device;
    await user.returnAfter("minutes");
    await user.open("history");
    await page.getByTestId("history-1-item").hover();
    // Frame times while scrolling to the oldest.
    await page.evaluate(() => {
      const w = window as never as { frames: number[] };
      w.frames = [];
      let last = performance.now();
      // The callback requests itself again, so it keeps recording until the page goes away. The
      // first value isn't a whole frame, because it counts from the moment of setup.
      const tick = (now: number) => { w.frames.push(now - last); last = now; requestAnimationFrame(tick); };
      requestAnimationFrame(tick);
    });
    const read = () => page.evaluate(() => {
      const rows = [...document.querySelectorAll("[data-testid^=history-]")].filter((e) => /history-\d+-item/.test(e.getAttribute("data-testid") ?? ""));
      const list = rows[0]?.closest("[style*=overflow], .r-WebkitOverflowScrolling-150rngu") as HTMLElement | null;
      let scroller = rows[0]?.parentElement ?? null;
      // Climbs to the first ancestor whose content is over 5 px taller than its box. If there is
      // none, `top` and `height` are undefined.
      while (scroller && scroller.scrollHeight <= scroller.clientHeight + 5) scroller = scroller.parentElement;
      return { first: rows[0]?.getAttribute("data-testid"), last: rows.at(-1)?.getAttribute("data-testid"), count: rows.length, top: scroller?.scrollTop, height: scroller?.scrollHeight, anchor: scroller && getComputedStyle(scroller).overflowAnchor, list: Boolean(list) };
    });
    await page.mouse.wheel(0, 3000);
    await page.waitForTimeout(500);
    const find = () => page.evaluate(() => {
      const rows = [...document.querySelectorAll("[data-testid^=history-]")].filter((e) => /history-\d+-item/.test(e.getAttribute("data-testid") ?? ""));
      // Takes the first row that starts more than 300 px down. Comparing its text and position
      // before and after the deposit shows whether the list jumped.
      const row = rows.find((r) => { const b = r.getBoundingClientRect(); return b.top > 300; });
      return `${row?.textContent} @${row?.getBoundingClientRect().top}`;
    });
    console.log(layout, await read(), "\nbefore", await find());
    user.receive("7", "ETH");
    await page.waitForTimeout(1000);
    console.log("after", await find(), await read());
    const start = Date.now();
    let height = 0;
    for (let i = 0; i < 400; i += 1) {
      await page.mouse.wheel(0, 1500);
      await page.waitForTimeout(16);
      if (i % 20 === 19) {
        const now = await read();
        // Stops once 20 more turns of the wheel haven't made the list higher and its end is near.
        // With a height of 9000 twice in a row and a `top` of 8300, 9300 > 9000 ends the loop.
        if (now.height === height && (now.top ?? 0) + 1000 > height) break;
        height = now.height ?? 0;
      }
    }
    const frames = await page.evaluate(() => (window as never as { frames: number[] }).frames);
    // Without the comparison function, `sort` would compare the numbers as text, and the
    // percentiles below would be wrong.
    frames.sort((a, b) => a - b);
    console.log("oldest", Date.now() - start, "ms", await read(), "frames", frames.length, "median", frames[frames.length >> 1], "p95", frames[Math.floor(frames.length * 0.95)], "p99", frames[Math.floor(frames.length * 0.99)], "max", frames.at(-1));
    await page.screenshot({ path: `/tmp/history/shots/${layout}-oldest.png` });
  });
});
