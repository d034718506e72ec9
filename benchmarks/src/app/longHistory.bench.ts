import type { CDPSession, Page } from "playwright-core";
import { createSandbox } from "sandbox";
import type { Result } from "../main";
import { enterPin, getMainThreadBusyTime, launch, openPhoneSizedPage, signInWithGoogle } from "./browser";
import { bundle } from "./bundles";

const ACCOUNT = "demo";
const TRANSACTIONS = 10_000;
const MEASURED_ROWS = 1000;

/**
 * Scrolls to the last row again and again, until the list has `count` rows. A fixed number of scrolls wouldn't always
 * load the same number of rows, because the list also loads more rows when it hasn't been scrolled for a moment. This
 * code runs in the browser. It's a string, because functions in this file are compiled for Node.
 */
const READ_ROWS = `async (count) => {
  const row = document.querySelector("[data-testid^=history-][data-testid$=-item]");
  const end = count * row.offsetHeight;
  let list = row;
  while (list.scrollHeight <= list.clientHeight + 100) {
    list = list.parentElement;
  }
  while (list.scrollHeight < end) {
    list.scrollTop = list.scrollHeight;
    await new Promise(requestAnimationFrame);
  }
}`;

/**
 * Loads the history until the list has `count` rows, and returns how many seconds of processor time the page needed.
 */
async function readUntil(page: Page, devTools: CDPSession, count: number): Promise<number> {
  const start = await getMainThreadBusyTime(devTools);
  await page.evaluate(`(${READ_ROWS})(${count})`);
  return (await getMainThreadBusyTime(devTools)) - start;
}

/** Checks that the history loads and renders more rows as fast at its end as at its start. */
export async function run(): Promise<Result[]> {
  const sandbox = createSandbox({ appFolder: await bundle("app") });
  const [wallet] = sandbox.control.wallets({ account: ACCOUNT });
  for (let count = 0; count < TRANSACTIONS; count += 1) {
    sandbox.control.deposit({ wallet_id: wallet?.id ?? "", amount: "0.001" });
  }
  const [{ url }, browser] = await Promise.all([sandbox.listen(), launch()]);
  const { page, devTools } = await openPhoneSizedPage(browser);
  await page.goto(url);
  await signInWithGoogle(page, ACCOUNT);
  await enterPin(page);
  await page.getByTestId("history_btn").click();
  await page.getByTestId("history-1-item").waitFor();
  // Let the JavaScript engine optimize the code first.
  await readUntil(page, devTools, MEASURED_ROWS);
  const first = await readUntil(page, devTools, 2 * MEASURED_ROWS);
  await readUntil(page, devTools, TRANSACTIONS - MEASURED_ROWS);
  const last = await readUntil(page, devTools, TRANSACTIONS);
  await Promise.all([browser.close(), sandbox.close()]);
  return [
    {
      name: "app: extending the history at the end of 10,000 transactions, compared to its start",
      ratio: last / first,
      limit: 1.5,
    },
  ];
}
