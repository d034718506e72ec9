/*
 * Checks details of the rendered pages that the presence of a text can't prove: colors, line
 * breaks, positions, overlaps and keyboard focus. Most flows bring the app to a screen, measure
 * elements in the browser and compare the numbers. The first group runs once in each theme, and
 * the flows after it set their own window size where the layout matters. Measurements that could
 * catch an element while it moves go through `getStableBoundingBox` or are polled.
 */
import type { Locator, Page } from "playwright-core";
import { expect } from "vitest";
import { flow, getStableBoundingBox, runInEachTheme } from "./harness";
import { findScreenProblems } from "./routes/findScreenProblems";

const ORANGE = "rgb(247, 147, 26)";

/** Returns the width of each line of a text. */
const getLines = (text: Locator) =>
  text.evaluate((element) => {
    // A range yields separate rectangles for the lines of a wrapped text, whereas the bounding box
    // of the element would only give the width of the whole block.
    const range = document.createRange();
    range.selectNodeContents(element);
    return [...range.getClientRects()].map(({ width }) => width);
  });

/** Checks that the last line isn't much shorter than the longest one. */
const expectEvenLines = async (text: Locator) => {
  const lines = await getLines(text);
  // Lines of 300 and 200 px give 0.67 and pass, and lines of 300 and 150 px give 0.5 and fail. A
  // text with a single line gives 1. If there are no lines, the longest is -Infinity, so the check
  // fails instead of passing unnoticed.
  expect((lines.at(-1) ?? 0) / Math.max(...lines)).toBeGreaterThan(0.6);
};

/** Returns the positions of the lines between the rows of a list. */
const getRules = (page: Page) =>
  page.locator("div").evaluateAll((elements) =>
    elements
      .map((element) => element.getBoundingClientRect())
      .filter(({ width, height }) => width > 0 && height === 1)
      .map(({ x, y, width }) => ({ x, y, width })),
  );

runInEachTheme(() => {
  flow(
    "the browser page is orange until the app has loaded",
    { tags: ["browser"] },
    async ({ look, newUser, device }) => {
      const { page } = device;
      let loadApp = () => {};
      // The function passed to the constructor runs immediately, so `loadApp` already resolves the
      // promise when the route below is registered.
      const isDue = new Promise<void>((resolve) => {
        loadApp = resolve;
      });
      // Has to be registered before the page opens, or the first scripts would get through. Once
      // the promise is resolved, later scripts continue without waiting.
      await page.route("**/*.js", async (route) => {
        await isDue;
        await route.continue();
      });
      // Waiting for the load event, as `goto` does by default, could block forever, because the
      // scripts are held back until `loadApp` is called further down.
      await page.goto("/", { waitUntil: "commit" });
      const getBackground = () =>
        page.evaluate(() => getComputedStyle(document.documentElement).backgroundColor);
      await expect.poll(getBackground).toBe(ORANGE);
      loadApp();
      await newUser.canPress("welcomeScreen.login");
      expect(await page.locator("html").getAttribute("lang")).toBe(look.language);
    },
  );

  flow(
    "no text on the welcome and congratulation screens ends with a very short line",
    { tags: ["browser"] },
    async ({ newUser, device: { page } }) => {
      await newUser.openApp();
      await newUser.canPress("welcomeScreen.login");
      const [first, second] = await page.getByRole("heading").all();
      // Both headings have to start at the same height, even if the texts around them differ in
      // length.
      expect(await first?.boundingBox()).toMatchObject({ y: (await second?.boundingBox())?.y });
      // The description of the second slide takes two lines.
      await expectEvenLines(page.locator("[role=heading] + *").last());

      await newUser.press("welcomeScreen.login");
      await newUser.canPress("welcomeScreen.logInVia.apple");
      const lastButton = await page.getByTestId("login-apple-btn").boundingBox();
      const { height = 0 } = page.viewportSize() ?? {};
      // The space below the button. In a window 800 px high, a button that starts at 735 and is 50
      // px high leaves 15. If the button had no box, the whole window height would be left and the
      // check would fail.
      expect(height - (lastButton?.y ?? 0) - (lastButton?.height ?? 0)).toBe(15);

      await page.keyboard.press("Escape");
      await newUser.signUpWithApple();
      await newUser.sees("congratulationsScreen.title");
      await expectEvenLines(page.locator("[role=heading] + * > :last-child").last());
    },
  );

  flow(
    "the wallets appear exactly where their loading placeholders were",
    async ({ newUser, device: { page }, server }) => {
      // The answer has to be held before the app opens, or the wallets could replace their
      // placeholders before these are measured.
      const release = server.control.hold("wallets.list");
      await newUser.returnAfter("minutes");
      await newUser.sees("walletsScreen.totalBalance");
      await page.locator("mask").waitFor({ state: "detached" });
      const places = await getRules(page);
      // Makes sure that there are lines to compare. Without this, two empty lists would count as
      // equal below.
      expect(places).toHaveLength(3);
      release();
      await newUser.sees("Bitcoin");
      // Compares x, y and width without any tolerance, but only for the first two of the three
      // lines.
      expect((await getRules(page)).slice(0, 2)).toEqual(places.slice(0, 2));
    },
  );
});

flow(
  "the focus moves to each new screen, and returns to the pressed button when the user goes back",
  { tags: ["browser"] },
  async ({ fundedUser, device: { page } }) => {
    // Identifies the focused element by its `aria-label`, so the expected values below are labels
    // and not visible text. An element without a label never matches them.
    const getFocus = () => page.evaluate(() => document.activeElement?.ariaLabel);
    await fundedUser.openApp();
    await expect.poll(getFocus).toBe("Welcome to Tovrin Wallet");
    await fundedUser.signInWithGoogle();
    await expect.poll(getFocus).toBe("Enter Your PIN code");
    await page.keyboard.type("1234");
    await expect.poll(getFocus).toBe("Tovrin Wallet");
    await fundedUser.sees("Bitcoin");
    await page.getByRole("button", { name: "Create wallet" }).focus();
    await page.keyboard.press("Enter");
    await expect.poll(getFocus).toBe("Add a Coin | Tovrin Wallet");
    // The button got the focus from the keyboard before the new screen opened, so it is the place
    // to which the focus has to return.
    await page.goBack();
    await expect.poll(getFocus).toBe("Create wallet");
  },
);

flow(
  "the screen for users without coins splits no word, even in the narrowest window with the wide layout",
  async ({ newUser, device: { page } }) => {
    await page.setViewportSize({ width: 960, height: 700 });
    await newUser.returnAfter("minutes");
    await newUser.open("exchange");
    await newUser.sees("noCrypto.Buy.Title");
    // Playwright sends the source of this function to the page, so the function can't use imports
    // or variables from outside its own body. Comparing with an empty list makes a failure print
    // the problems.
    expect(await page.evaluate(findScreenProblems)).toEqual([]);
  },
);

flow(
  "in the smallest wide window, the amounts of an exchange fit next to its rate",
  async ({ fundedUser, device: { page } }) => {
    await page.setViewportSize({ width: 960, height: 900 });
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("exchange");
    await fundedUser.press("Bitcoin");
    await fundedUser.write("exchangeCrypto.from.label", "0.12345678");
    await fundedUser.goOn();
    const rate = await getStableBoundingBox(page.getByText("Exchange rate:"));
    const amount = await getStableBoundingBox(page.getByText("0.12345678 BTC"));
    // The right edge of the amount has to lie to the left of the rate. An amount at x = 400 that
    // is 150 px wide needs a rate that starts beyond 550.
    expect(amount.x + amount.width).toBeLessThan(rate.x);
    // The amount fits on one line.
    expect(amount.height).toBeLessThan(40);
    expect(await page.evaluate(findScreenProblems)).toEqual([]);
  },
);

flow(
  "a long wallet address doesn't overlap the buttons next to it",
  { tags: ["browser"] },
  async ({ newUser, device: { page } }) => {
    await page.setViewportSize({ width: 960, height: 700 });
    await newUser.returnAfter("minutes");
    await newUser.open("receive");
    await newUser.press("Monero");
    // Measures the last part of the address, because that part is the one that would run into the
    // button.
    const end = await getStableBoundingBox(page.getByTestId("wallet_address").locator("> :last-child"));
    const button = await getStableBoundingBox(page.getByRole("button", { name: "Copy", exact: true }));
    expect(end.x + end.width).toBeLessThan(button.x);
  },
);

flow(
  "the whole PIN pad is visible on a phone in landscape orientation",
  async ({ newUser, device: { page } }) => {
    const size = { width: 568, height: 320 };
    await page.setViewportSize(size);
    await newUser.returnAfter("hours");
    const lastKey = await getStableBoundingBox(page.getByRole("button", { name: "0", exact: true }));
    // The key 0 stands for the whole pad here. If it starts at 260 and is 60 px high, it ends at
    // exactly 320 and still fits.
    expect(lastKey.y + lastKey.height).toBeLessThanOrEqual(size.height);
  },
);

flow(
  "on a phone in landscape orientation, the user can leave the error screen for missing pages",
  async ({ newUser, device: { page } }) => {
    await page.setViewportSize({ width: 568, height: 320 });
    await newUser.returnAfter("minutes", "/gone");
    await newUser.press("notFound.button");
    await newUser.sees("walletsScreen.totalBalance");
  },
);
