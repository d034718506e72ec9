/*
 * Checks what screen reader and keyboard users get from the app: which controls are hidden from
 * them, what live regions announce, and where the focus goes. `isCovered` and `hear` read the page
 * just once, so the flows wrap them in `expect.poll` wherever the app may need time to react. Some
 * flows are limited to a simulated phone, a browser or the wide layout, while others are
 * registered through `runInEachLayout`.
 */
import type { Locator, Page } from "playwright-core";
import { describe, expect } from "vitest";
import { flow, isSimulatedPhone, runInEachLayout } from "./harness";

/** Whether a control is hidden from screen readers. */
const isCovered = (control: Locator) =>
  control.evaluate((element) => element.closest("[aria-hidden=true]") !== null);

/** Returns the text of the live regions, which screen readers announce when it changes. */
const hear = (page: Page) =>
  page
    .locator("[aria-live]:not([inert] *, [aria-hidden=true] *)")
    .evaluateAll((regions) => regions.map(({ textContent }) => textContent).join(" | "));

flow("a screen reader announces each step of creating a PIN", async ({ newUser, device: { page } }) => {
  await newUser.openApp();
  await newUser.signUpWithApple();
  await newUser.press("congratulationsScreen.start");
  await newUser.sees("createPinScreen.create.title");
  await newUser.enterPin("1234");
  await expect.poll(() => hear(page)).toContain("Repeat your PIN code");
  // Differs from the first PIN on purpose, to bring up the message about the mismatch.
  await newUser.enterPin("4321");
  await expect.poll(() => hear(page)).toContain("PIN code doesn't match");
});

flow("a screen reader says that a transaction is a withdrawal", async ({ fundedUser, device: { page } }) => {
  await fundedUser.returnAfter("minutes");
  await fundedUser.open("history");
  // This wait is the check itself: it fails unless a button appears whose accessible name has
  // "Withdrawal" somewhere after "Bitcoin".
  await page
    .getByRole("button", { name: /Bitcoin.*Withdrawal/ })
    .first()
    .waitFor();
});

flow("a screen reader can't reach the screen that a sheet covers", async ({ newUser, device: { page } }) => {
  await newUser.openApp();
  await newUser.press("welcomeScreen.login");
  // Wait for the sheet first, because the check of the covered button below reads its state only
  // once.
  await newUser.canPress("welcomeScreen.logInVia.google");
  const button = page.getByTestId("create-wallet-btn");
  expect(await isCovered(button)).toBe(true);
  await page.keyboard.press("Escape");
  await expect.poll(() => isCovered(button)).toBe(false);
});

flow.runIf(isSimulatedPhone)(
  "a screen reader can press the buttons of a sign-in sheet",
  async ({ newUser, device: { page } }) => {
    await newUser.openApp();
    await newUser.press("welcomeScreen.login");
    await newUser.canPress("welcomeScreen.logInVia.google");
    // Use the Enter key to simulate a press by a screen reader, because Android reports both as a click without a
    // touch.
    const press = () => page.getByTestId("login-google-btn").dispatchEvent("keydown", { key: "Enter" });
    // Start listening before the key press. Otherwise, the popup could open before anything waits
    // for it, and the flow would time out.
    await Promise.all([page.waitForEvent("popup"), press()]);
  },
);

runInEachLayout(() => {
  flow(
    "the back button closes a help bubble, but not the screen behind the bubble",
    async ({ fundedUser, device: { page } }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("receive");
      await fundedUser.press("Tether");
      await fundedUser.press("receiveCryptoScreen.blockchain");
      // The bubble must be open before the address is checked, because that check doesn't poll.
      await fundedUser.sees("receiveCryptoScreen.address.tooltip.network");
      const address = page.getByText("0x").first();
      expect(await isCovered(address)).toBe(true);
      await page.keyboard.press("Escape");
      await fundedUser.seesNoMore("receiveCryptoScreen.address.tooltip.network");
      await expect.poll(() => isCovered(address)).toBe(false);
    },
  );

  flow(
    "a screen reader reads out the question of a dialog when the dialog opens",
    { tags: ["browser"] },
    async ({ fundedUser, device: { page } }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.sees("Bitcoin");
      await page.keyboard.press("Escape");
      const dialog = page.getByRole("dialog");
      const question = await dialog.getByRole("heading").textContent();
      // Repeating the question on both sides makes a failure show it next to the label that was
      // found.
      expect([question, await dialog.getAttribute("aria-label")]).toEqual([question, question]);
      // Without this, an empty heading and an equally empty label would pass the comparison above.
      expect(question).toBeTruthy();
    },
  );
});

describe("in a wide window", () => {
  flow.override("layout", "wide");
  flow(
    "when the user opens a page in a settings card, the keyboard focus moves to that page",
    { tags: ["browser"] },
    async ({ fundedUser, device: { page } }) => {
      // Describes the focused element by its label, or by its text if it has no label.
      const getFocus = () =>
        page.evaluate(() => document.activeElement?.ariaLabel ?? document.activeElement?.textContent);
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("security");
      await fundedUser.press("screenTitle.ipAllowList");
      await expect.poll(getFocus).toBe("Go back, Allowed IPs");
      // The key goes to whatever has the focus, so this presses the back button without a click.
      // The focus must then land on "Sessions" instead of getting lost with the closed page.
      await page.keyboard.press("Enter");
      await expect.poll(getFocus).toBe("Sessions");
    },
  );
});
