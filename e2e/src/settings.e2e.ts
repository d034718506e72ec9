/*
 * Checks that the notification switches and the referral page agree with the server, even after
 * the user has left the page and come back. Each flow changes something, looks at the immediate
 * result, and then reopens the page through the menu. On the phone, leaving means going back, and
 * in the other layout it means opening another menu entry.
 */
import { expect } from "vitest";
import { flow, runInEachLayout } from "./harness";

const DEPOSIT = "userSettings.notifications.wallet.deposit";
const EXCHANGE = "userSettings.notifications.exchange.exchangeCompleted";
const SIGN_IN = "userSettings.notifications.settings.loginSuccess";

runInEachLayout(() => {
  flow(
    "a notification setting switches back if the server rejects the change",
    async ({ fundedUser, layout, server: { control } }) => {
      // Looks at the latest call alone, so an earlier change to a different setting can't satisfy
      // the check. It shows that the request was made, not that the server accepted it.
      const seesSaved = (message: string) =>
        expect.poll(() => JSON.stringify(control.calls("logs.update_settings").at(-1))).toContain(message);
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("notification settings");
      await fundedUser.toggle(DEPOSIT);
      await seesSaved("wallet_deposit");

      // The refused call is still recorded, so seesSaved passes for it. The switch has to return
      // to "on", and the deposit setting that was accepted earlier must stay "off".
      control.fault({ target: "logs.update_settings", kind: "error", error: { code: "InvalidParams" } });
      await fundedUser.toggle(SIGN_IN);
      await seesSaved("login_success");
      await fundedUser.seesSwitch(SIGN_IN, "on");
      await fundedUser.seesSwitch(DEPOSIT, "off");

      await fundedUser.toggle(EXCHANGE);
      // Leaves right after the toggle without waiting for the request, so the change must not
      // depend on the page staying open.
      await (layout === "phone" ? fundedUser.goBack() : fundedUser.pressAt("menu-profile"));
      await fundedUser.pressAt("menu-notifications");
      await fundedUser.seesSwitch(EXCHANGE, "off");
      await fundedUser.seesSwitch(DEPOSIT, "off");
      await fundedUser.seesSwitch(SIGN_IN, "on");
      await seesSaved("exchange_completed");
    },
  );

  flow(
    "the user invites a friend and sees that the friend has joined",
    async ({ fundedUser, layout, device, server: { control } }) => {
      const { page } = device;
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("affiliate");
      await fundedUser.sees("affiliateScreen.title");
      const link = page.getByText(/\/invite\/DEMO$/);
      await link.waitFor();
      await fundedUser.press("receiveCryptoScreen.copy");
      await fundedUser.sees("copied");
      // Compares the clipboard with the link as displayed, so an extra space or a different
      // address would fail.
      expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(await link.textContent());

      await fundedUser.press("receiveCryptoScreen.share");
      const sheet = page.getByRole("dialog", { name: "Share this" });
      await sheet.getByText(/Tovrin Wallet!\s.*\/invite\/DEMO$/).waitFor();
      await sheet.getByRole("button").click();

      // The number of friends and the payment are set separately. The count has to appear while
      // the page is open, and the 50 ZRQ are looked for after it has been reopened.
      control.account({ account: "demo", patch: { referrals_count: 1 } });
      fundedUser.receive("50", "ZRQ", "referral_incoming");
      await fundedUser.sees("affiliateScreen.joined", "1");
      await (layout === "phone" ? fundedUser.goBack() : fundedUser.pressAt("menu-profile"));
      await fundedUser.pressAt("menu-affiliate");
      await fundedUser.sees("50 ZRQ");
    },
  );
});
