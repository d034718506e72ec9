import type { Locator } from "playwright-core";
import { expect } from "vitest";
import { flow, inEachLayout } from "./harness";

/** Whether a screen reader can't come there. */
const isCovered = (control: Locator) =>
  control.evaluate((element) => element.closest("[aria-hidden=true]") !== null);

flow("a sheet of the sign-in covers the screen below it", async ({ newUser, device: { page } }) => {
  await newUser.openApp();
  await newUser.press("welcomeScreen.login");
  await newUser.canPress("welcomeScreen.logInVia.google");
  const button = page.getByTestId("create-wallet-btn");
  expect(await isCovered(button)).toBe(true);
  await page.keyboard.press("Escape");
  await expect.poll(() => isCovered(button)).toBe(false);
});

inEachLayout(() => {
  flow("the back button closes a help bubble, not its form", async ({ fundedUser, device: { page } }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("receive");
    await fundedUser.press("Tether");
    await fundedUser.press("receiveCryptoScreen.blockchain");
    await fundedUser.sees("receiveCryptoScreen.address.tooltip.network");
    const address = page.getByText("0x").first();
    expect(await isCovered(address)).toBe(true);
    await page.keyboard.press("Escape");
    await fundedUser.seesNoMore("receiveCryptoScreen.address.tooltip.network");
    expect(await isCovered(address)).toBe(false);
  });
});
