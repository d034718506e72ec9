/*
 * Tests that a change of the layout loses nothing that the user has chosen or entered, and that
 * the system's bars don't cover the end of a page. The first three flows make a choice or fill in
 * a form, call `device.resize` and then rely on the same values. The last one simulates the bars
 * and measures where the final control ends.
 */
import type { Locator } from "playwright-core";
import { describe, expect } from "vitest";
import { flow, getStableBoundingBox } from "./harness";

flow(
  "the deposit address and its network stay the same when the user rotates the tablet",
  async ({ fundedUser }) => {
    const { device } = fundedUser;
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("receive");
    await fundedUser.press("Tether");
    // Looks up the text anew at each call, so that it can be polled.
    const readAddress = () => device.page.getByText(/^0x/).innerText();
    await fundedUser.sees("Ethereum (ERC-20)");
    const earlier = await readAddress();
    await fundedUser.press("Ethereum (ERC-20)");
    await fundedUser.press("BNB Smart Chain (BEP-20)");
    // The old address can stay for a moment after the network has been chosen, so wait for another
    // one before keeping it for comparison.
    await expect.poll(readAddress).not.toBe(earlier);
    const address = await readAddress();
    await device.resize("wide");
    await fundedUser.sees("walletsScreen.totalBalance", address, "BNB Smart Chain (BEP-20)");
    await device.resize("phone");
    await fundedUser.sees(address, "BNB Smart Chain (BEP-20)");
  },
);

flow(
  "the form for exchanging coins keeps the entered amount when the user rotates the tablet",
  async ({ fundedUser, device }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("exchange");
    await fundedUser.press("Bitcoin");
    await fundedUser.write("exchangeCrypto.to.label", "0.02");
    await device.resize("wide");
    await fundedUser.sees("exchangeCrypto.price");
    // The amount isn't written again after the resize, so going on relies on the form having kept
    // it.
    await fundedUser.goOn();
    await fundedUser.sees("0.001 BTC");
  },
);

flow(
  "the form for sending money keeps the entered address and amount when the user rotates the tablet",
  async ({ twoFaUser }) => {
    const { device } = twoFaUser;
    const readFields = () =>
      device.page
        .getByRole("textbox")
        .evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value));
    await twoFaUser.returnAfter("minutes");
    await twoFaUser.open("send");
    await twoFaUser.press("Tether");
    await twoFaUser.write("sendCrypto.addressForm.placeholder", "0x1111111111111111111111111111111111111111");
    await twoFaUser.write("sendCrypto.paymentForm.label", "12.5");
    for (const layout of ["wide", "phone"] as const) {
      await device.resize(layout);
      // There may be other text fields, and the order doesn't matter, as long as both values are
      // among them.
      await expect
        .poll(readFields)
        .toEqual(expect.arrayContaining([expect.stringMatching(/^0x1+$/), "12.5"]));
    }
  },
);

describe("in a wide window", () => {
  flow.override("layout", "wide");
  flow(
    "the system's navigation buttons don't cover the end of the wallet list or of a settings page",
    async ({ fundedUser, device: { page } }) => {
      const height = 600;
      const bottom = 48;
      await page.setViewportSize({ width: 1280, height });
      // Simulate the bars through the DevTools protocol, which Playwright offers for Chromium
      // only.
      const tools = await page.context().newCDPSession(page);
      await tools.send("Emulation.setSafeAreaInsetsOverride", { insets: { top: 24, bottom } });
      const findEnd = async (control: Locator) => {
        await control.scrollIntoViewIfNeeded();
        const { y, height: ownHeight } = await getStableBoundingBox(control);
        // With a height of 600 and a bar of 48, the end must be above 552: a row at 480 with a
        // height of 60 ends at 540 and passes, while one at 500 ends at 560 and fails.
        return y + ownHeight;
      };
      await fundedUser.returnAfter("minutes");
      // Check this repeatedly, because the list doesn't render all of its rows at once.
      await expect.poll(() => findEnd(page.getByTestId(/^coin-wallet/).last())).toBeLessThan(height - bottom);
      await fundedUser.open("notification settings");
      await fundedUser.sees("userSettings.notifications.2fa.title");
      expect(await findEnd(page.getByRole("switch").last())).toBeLessThan(height - bottom);
    },
  );
});
