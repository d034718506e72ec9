/*
 * Tests the history of transactions: its filter, the statements as PDF, the position of its rows
 * and the recovery after a failure. The helpers at the top find rows by test ID, where the number
 * in `history-N-item` counts from the newest. Several flows compare a row's vertical position
 * before and after something happens. Each flow calls `returnAfter` before it opens the history.
 * Those inside `runInEachLayout` cover the layouts, and the last two stand outside it.
 */
import { readFile } from "node:fs/promises";
import type { Download, Page } from "playwright-core";
import { expect } from "vitest";
import { flow, getStableBoundingBox, runInEachLayout, swipe, type User } from "./harness";

/** The latest year in which the whole spring, from March to May, is already over. */
const YEAR = new Date().getFullYear() - (new Date().getMonth() < 5 ? 1 : 0);

/**
 * Four bytes are enough, because a PDF file begins with `%PDF`. The parameter is a promise, so
 * that the caller can start waiting for the download before the press that triggers it.
 */
async function readStart(download: Promise<Download>): Promise<string> {
  return (await readFile(await (await download).path())).toString("latin1", 0, 4);
}

/** Returns the vertical position of a row in the window. */
async function getPlace(page: Page, text: string): Promise<number | undefined> {
  // The result is undefined while the row has no box, so a caller that polls simply tries again.
  return (
    await page
      .getByTestId(/^history-\d+-item$/)
      .filter({ hasText: text })
      .first()
      .boundingBox()
  )?.y;
}

/** Scrolls to a row that isn't visible at first. Returns its text and its position in the window. */
async function readFurtherDown(page: Page) {
  const row = page.getByTestId("history-24-item");
  await row.scrollIntoViewIfNeeded();
  const { y: place } = await getStableBoundingBox(row);
  // Wait until the list knows its new scroll position, which can take 100 milliseconds after the last movement. The
  // list's own timer has started earlier, so it ends before this one.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100)));
  return { text: (await row.textContent()) ?? "", place };
}

async function filterWithdrawals(user: User, page: Page): Promise<void> {
  await user.pressAt("filter_trans_btn");
  await user.pressAt("filter_trans_type");
  await user.press("historyOperationFilterScreen.operation.widthrawal");
  await user.press("historyFilterScreen.submit");
  await seesWithdrawalsAlone(page);
}

/** Waits for the filtered rows, because the previous ones stay visible until then. */
async function seesWithdrawalsAlone(page: Page): Promise<void> {
  // The plus sign marks incoming amounts. The locator is resolved anew at each check, so the wait
  // ends only when no row in the document contains one.
  const deposit = page.getByTestId(/^history-\d+-item$/).filter({ hasText: "+" });
  await deposit.first().waitFor({ state: "detached" });
}

runInEachLayout(() => {
  flow(
    "the user finds a withdrawal from last spring, and opens it in a blockchain explorer",
    async ({ longTimeUser, device: { page } }) => {
      await longTimeUser.returnAfter("minutes");
      await longTimeUser.open("history");
      await longTimeUser.pressAt("filter_trans_btn");
      await longTimeUser.pressAt("filter_trans_type");
      await longTimeUser.press("historyOperationFilterScreen.operation.widthrawal");
      await longTimeUser.pressAt("filter_trans_period");
      // `YEAR` keeps both dates in the past: in April 2031 the month is 3, which is less than 5,
      // so the year is 2030. In June the month is 5, and the current year is used.
      await longTimeUser.write("historyPeriodFilterScreen.inputFrom.label", `01.03.${YEAR}`);
      await longTimeUser.write("historyPeriodFilterScreen.inputTo.label", `31.05.${YEAR}`);
      await longTimeUser.press("historyPeriodFilterScreen.submit");
      await longTimeUser.sees(`01.03.${YEAR}-31.05.${YEAR}`);
      await longTimeUser.press("historyFilterScreen.submit");
      // The history shows the period with slashes and two digits for the year, so 2031 becomes 31.
      await longTimeUser.sees(`01/03/${YEAR % 100}-31/05/${YEAR % 100}`);
      await seesWithdrawalsAlone(page);

      await longTimeUser.pressAt("history-1-item");
      await page.getByTestId("txid").getByRole("button").click();
      await longTimeUser.sees("copied");
      // Answer on the context rather than on the page, because the link opens a new page, which
      // the routes of this page don't cover. The empty answer keeps the test independent of the
      // network.
      await page.context().route("https://explorer.example/**", (route) => route.fulfill({ body: "" }));
      // Start waiting before the click, or the event could pass unnoticed.
      const opening = page.waitForEvent("popup");
      await page.getByTestId("txid").getByRole("link").click();
      // The address must end in at least 20 word characters, as it does with a transaction ID.
      await (await opening).waitForURL(/\w{20,}$/);
    },
  );

  flow("the user downloads, opens and shares a statement", async ({ longTimeUser, device: { page } }) => {
    await longTimeUser.returnAfter("minutes");
    await longTimeUser.open("history");
    await longTimeUser.pressAt("filter_trans_btn");
    await longTimeUser.press("createStatement.button");
    await longTimeUser.sees("walletStatement.title");
    const downloading = page.waitForEvent("download");
    await longTimeUser.press("walletStatement.downloadButton");
    expect(await readStart(downloading)).toBe("%PDF");
    const statement = await longTimeUser.openPage("walletStatement.OpenButton");
    // Close the page, because the browser slows the app down while another page covers it.
    await longTimeUser.closePage(statement);
    await longTimeUser.seesNoMore("walletStatement.title");

    // The test devices can't share files, so the shared statement is downloaded instead.
    await longTimeUser.press("createStatement.button");
    const sharing = page.waitForEvent("download");
    await longTimeUser.press("walletStatement.shareButton");
    expect(await readStart(sharing)).toBe("%PDF");
    await longTimeUser.seesNoMore("walletStatement.title");
  });

  flow("a user without transactions can't create a statement", async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    await newUser.open("history");
    await newUser.sees("emptyHistoryScreen.description");
    await newUser.pressAt("filter_trans_btn");
    // The button works with an empty history too. The refusal comes after the press.
    await newUser.press("createStatement.button");
    await newUser.sees("walletStatement.errorNoTransactions");
  });

  flow(
    "after looking at a transaction, the user returns to the same place in the history",
    async ({ longTimeUser, device: { page } }) => {
      await longTimeUser.returnAfter("minutes");
      await longTimeUser.open("history");
      await filterWithdrawals(longTimeUser, page);
      const { text, place } = await readFurtherDown(page);
      // The app's own button and the browser's way back must both restore the list.
      const waysBack = [() => longTimeUser.pressAt("back_scrn_btn"), () => page.goBack()];
      for (const goBack of waysBack) {
        await longTimeUser.pressAt("history-24-item");
        await longTimeUser.canPress("historyDetailsScreen.contactSupport");
        await goBack();
        await longTimeUser.seesNoMore("historyDetailsScreen.contactSupport");
        await expect.poll(() => getPlace(page, text)).toBe(place);
        await longTimeUser.sees("historyOperationFilterScreen.operation.widthrawal");
      }
    },
  );

  flow(
    "a new transaction doesn't move the rows that the user is reading in the history",
    async ({ longTimeUser, device: { page } }) => {
      await longTimeUser.returnAfter("minutes");
      await longTimeUser.open("history");
      const { text, place } = await readFurtherDown(page);
      longTimeUser.receive("7.77", "ETH");
      // The new transaction takes number 1, so row 24 becomes row 25. Waiting for the old text
      // there ensures that the list has been updated before the position is compared.
      await page.getByTestId("history-25-item").filter({ hasText: text }).waitFor();
      expect(await getPlace(page, text)).toBe(place);
      // The new row lies above what is visible, so scroll up to see it.
      await page.mouse.wheel(0, -3000);
      await longTimeUser.sees("+7.77 ETH");
    },
  );
});

flow(
  "the history shows the latest transactions after a change of the filter",
  async ({ longTimeUser, device: { page } }) => {
    await longTimeUser.returnAfter("minutes");
    await longTimeUser.open("history");
    await readFurtherDown(page);
    await filterWithdrawals(longTimeUser, page);
    // If the list had kept its old scroll position, this row would be above the window with a
    // negative `y`, or would not be rendered at all.
    const newest = await page.getByTestId("history-1-item").boundingBox();
    expect(newest?.y).toBeGreaterThan(0);
  },
);

flow(
  "the user can pull down the history to load it after the server has failed twice",
  async ({ longTimeUser, device: { page }, server }) => {
    await longTimeUser.returnAfter("minutes");
    await page.getByTestId("last_trans_info").waitFor();
    // Set the faults only now, so that earlier requests can't use them up. Two failures leave the
    // pull-down as the attempt that succeeds.
    server.control.fault({ target: "wallets.transactions", kind: "error", times: 2 });
    await longTimeUser.open("history");
    await longTimeUser.press("modalRefresh.button");
    await longTimeUser.seesNoMore("modalRefresh.button");
    await swipe(page.locator("body"), { fromX: 200, toY: 200 });
    await page.getByTestId("history-1-item").waitFor();
  },
);
