/*
 * Follows the wallets through deposits, hiding, filtering, rate graphs, the tour about buying and
 * the search for a coin. The users act through the interface, while `receive` makes money arrive
 * without it. Several flows call `openApp` a second time to check what the app remembers after a
 * restart. Where a flow checks that something is absent, it usually waits for something else to
 * appear first, because a page that is still loading would pass too.
 */
import type { Page } from "playwright-core";
import { expect } from "vitest";
import { flow, getStableBoundingBox, runInEachLayout, swipe } from "./harness";

/**
 * Checks that the marker is at this percentage of the graph's width, and that the page shows the rate at that point.
 */
async function expectPlace(page: Page, place: number): Promise<void> {
  const graph = page.getByRole("slider");
  // Polls, because the marker can still be on its way after a gesture. The attribute is text, so
  // the number is converted.
  await expect.poll(() => graph.getAttribute("aria-valuenow")).toBe(String(place));
  // The rate is the part before the first comma, so this relies on a rate that contains no comma
  // itself.
  const [rate = ""] = (await graph.getAttribute("aria-valuetext"))?.split(",") ?? [];
  // The same rate can occur in several places, so this takes the last one. It only has to be in
  // the document, not visible.
  await page.getByText(rate, { exact: true }).last().waitFor({ state: "attached" });
}

runInEachLayout(() => {
  flow("a deposit appears immediately in its wallet and in the total balance", async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    await newUser.sees("0 BTC", "0 ETH");
    newUser.receive("0.5", "BTC");
    // The test server's rate is 64000 USD for 1 BTC, so 0.5 BTC is worth 32000. The ether below
    // adds 3200, which makes the total 35200.
    await newUser.sees("0.5 BTC", "32000.00 USD");
    newUser.receive("1", "ETH");
    await newUser.sees("1 ETH", "3200.00 USD", "35200.00 USD");
  });

  flow("a hidden wallet stays hidden until the user brings it back", async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    await newUser.hideWallet("Ethereum");
    await newUser.seesNoMore("Ethereum");
    // The deposit arrives while the wallet is hidden. It must not bring the wallet back, but it
    // has to be there once the user does.
    newUser.receive("1", "ETH");
    await newUser.openApp();
    await newUser.sees("Bitcoin", "0.00 USD");
    await newUser.seesNoMore("Ethereum");
    await newUser.pressAt("create_wallet_btn");
    await newUser.press("Ethereum");
    await newUser.sees("wallet.added");
    await newUser.openApp();
    await newUser.sees("1 ETH", "3200.00 USD");
  });

  flow("the filter that hides empty wallets stays on after a restart", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.sees("Toncoin");
    await fundedUser.press("coinFilter.All");
    await fundedUser.press("coinFilter.withFunds");
    await fundedUser.seesNoMore("Toncoin");
    // Opens the app again without touching the filter, so the filter can only come from what was
    // stored.
    await fundedUser.openApp();
    await fundedUser.sees("Tether");
    await fundedUser.seesNoMore("Toncoin");
  });

  flow(
    "the page of a wallet has a graph, the wallet's address, and a shortcut for sending",
    async ({ fundedUser }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.openWallet("Ethereum");
      await fundedUser.press("currencyScreen.tab.year");
      await fundedUser.press("receiveCryptoScreen.copy");
      await fundedUser.sees("copied");
      await fundedUser.press("currencyScreen.walletAction.sendDescription");
      // The balance in ether shows that the form opened with this wallet already selected.
      await fundedUser.sees("sendCrypto.addressForm.labelWithNetwork", "2.51 ETH");
    },
  );

  flow(
    "the user can read the rate of any day in the graph with a finger or the mouse",
    async ({ fundedUser, device: { page, hasTouch } }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.openWallet("Ethereum");
      const graph = page.getByRole("slider");
      // Measured before the gestures. `width` turns fractions of the graph into positions, and `y`
      // is the reference for the scrolling below.
      const { width, y } = await getStableBoundingBox(graph);
      await expectPlace(page, 100);
      if (hasTouch) {
        // The marker goes to where the finger is, so it ends at 50. If it moved by the length of
        // the swipe instead, it would end 25 points away from 100.
        await swipe(graph, { fromX: width / 4, toX: width / 2 });
        await expectPlace(page, 50);
        // A lower window leaves the page something to scroll.
        await page.setViewportSize({ width: page.viewportSize()?.width ?? 0, height: 600 });
        // This swipe goes up from a quarter of the width. It has to scroll the page, so the graph
        // ends higher than `y`, and the marker has to stay at 50 instead of jumping to 25.
        await swipe(graph, { fromX: width / 4, toY: -60 });
        await expect.poll(async () => (await graph.boundingBox())?.y).toBeLessThan(y);
      } else {
        await graph.hover({ position: { x: width / 2, y: 50 } });
      }
      await expectPlace(page, 50);
      await fundedUser.press("currencyScreen.tab.week");
      // Choosing another period puts the marker back at the right end.
      await expectPlace(page, 100);
      await fundedUser.press("currencyScreen.walletAction.historyDescription");
      await page.getByTestId("history-1-item").filter({ hasText: "ETH" }).waitFor();
    },
  );

  flow(
    "the user can read the rate of any day in the graph with the keyboard",
    { tags: ["browser"] },
    async ({ fundedUser, device: { page } }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.openWallet("Ethereum");
      await expectPlace(page, 100);
      await page.getByRole("slider").focus();
      await page.keyboard.press("ArrowLeft");
      await page.keyboard.press("ArrowLeft");
      // Two presses move the marker from 100 to 96.
      await expectPlace(page, 96);
    },
  );

  flow("the user brings back a hidden wallet, and adds a new one", async ({ newUser, device: { page } }) => {
    await newUser.returnAfter("minutes");
    // All wallets that this user sees have to be hidden, because the button pressed next belongs
    // to the screen for users without coins.
    for (const name of ["Bitcoin", "Ethereum", "Tether"]) {
      await newUser.hideWallet(name);
      await newUser.seesNoMore(name);
    }
    await newUser.press("noCrypto.Create.Title");
    await newUser.press("Bitcoin");
    await newUser.sees("wallet.added");
    await newUser.press("Dogecoin");
    await newUser.sees("currencyScreen.walletTitle", "0 DOGE");
    await page.goBack();
    await newUser.openWallet("Bitcoin");
    await newUser.sees("0 BTC");
  });

  flow(
    "the user can close the tour about buying coins, and start the tour again",
    { tags: ["browser"] },
    async ({ newUser, device: { page } }) => {
      const isFocusOnTour = () =>
        page.evaluate(() => document.activeElement?.closest("[role=dialog]") != null);
      await newUser.returnAfter("minutes");
      await newUser.sees("Bitcoin");
      // Goes through the tour twice, and leaves it once with the button and once with Escape. The
      // second round also proves that closing the tour doesn't prevent it from starting again.
      for (const leave of [() => newUser.pressAt("step-1-btn-close"), () => page.keyboard.press("Escape")]) {
        await newUser.followLink("com.tovrinwallet://buyTutorial");
        await newUser.sees("tutorial.step1.description");
        await expect.poll(isFocusOnTour).toBe(true);
        // Tabs several times to check that the focus goes around within the dialog and doesn't
        // reach the page behind it.
        for (let tabs = 0; tabs < 4; tabs += 1) {
          await page.keyboard.press("Tab");
          expect(await isFocusOnTour()).toBe(true);
        }
        await leave();
        await newUser.seesNoMore("tutorial.step1.description");
      }
      await newUser.openApp();
      await newUser.sees("Bitcoin");
      await newUser.seesNoMore("tutorial.step1.description");
    },
  );
});

// Only run this on a phone, because tablets don't show the search field.
flow("the user finds a hidden wallet by the code or name of its coin", async ({ newUser }) => {
  await newUser.returnAfter("minutes");
  await newUser.hideWallet("Bitcoin");
  await newUser.press("noCrypto.Create.Title");
  // A code in lower case, the start of a name, and a name in capitals after a space.
  for (const text of ["btc", "bit", " BITCOIN"]) {
    // Removes Bitcoin from the results first. Otherwise it could still be there from the previous
    // round, and the check below would pass before the new search had any effect.
    await newUser.write("currencySelectionScreen.searchPlaceholder", "mon");
    await newUser.seesNoMore("Bitcoin");
    await newUser.write("currencySelectionScreen.searchPlaceholder", text);
    await newUser.sees("Bitcoin");
    await newUser.seesNoMore("Monero");
  }
  await newUser.write("currencySelectionScreen.searchPlaceholder", "gold");
  // A search without a match still offers some coins.
  await newUser.sees("deposit.buy.coinNotFound.title", "Bitcoin", "Dogecoin");
  await newUser.press("Bitcoin");
  // The picker stays open, and still shows that no coin matches "gold".
  await newUser.sees("wallet.added", "deposit.buy.coinNotFound.title");
});
