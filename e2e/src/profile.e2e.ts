/*
 * Tests the profile screen: name, base currency, user ID, Telegram link and deletion of the
 * account. Changes to the name and currency are confirmed in the sandbox's account data, the
 * others on screen. The deletion flows differ in the kind of user, because money or two-factor
 * authentication changes what happens.
 */
import { expect } from "vitest";
import { flow, runInEachLayout } from "./harness";

runInEachLayout(() => {
  flow(
    "the user changes their name, and chooses another base currency",
    async ({ fundedUser, layout, server }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("profile");
      if (layout === "phone") {
        await fundedUser.press("profileSettingsScreen.nicknameLabel");
      }
      await fundedUser.write("profileSettingsScreen.updateNicknameLabel", "Ada");
      await fundedUser.press(
        layout === "phone" ? "profileSettingsScreen.updateBtn" : "profileSettingsScreen.saveButton",
      );
      // Poll the server's copy, since the text field would show "Ada" even if saving had failed.
      await expect.poll(() => server.control.account({ account: "demo" }).name).toBe("Ada");
      await fundedUser.pressAt("profile_default_fiat_btn");
      await fundedUser.write("profileSettingsScreen.searchFiatCurrencyPlaceholder", "euro");
      // The search for "euro" has to narrow the list first, so that the first item is EUR.
      await fundedUser.pressAt("1-fiat-item");
      await expect.poll(() => server.control.account({ account: "demo" }).base_fiat).toBe("EUR");
    },
  );

  flow("the user links a Telegram account after cancelling the first attempt", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("profile");
    await fundedUser.pressAt("settings_telegram_btn");
    const telegram = await fundedUser.openPage("linkToTelegram.linkAccount");
    const cancel = telegram.getByRole("button", { name: "Cancel" });
    // Playwright's own click would fail, because the page closes before the click is confirmed.
    await cancel.evaluate((button: HTMLElement) => void setTimeout(() => button.click()));
    await fundedUser.linkTelegram("linkToTelegram.linkAccount");
    await fundedUser.sees("linkToTelegram.messages.success", "demo");
    await fundedUser.seesNoMore("linkToTelegram.linkAccount");
  });

  flow("the user can't delete an account that still holds money", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("profile");
    await fundedUser.pressAt("remove-account-btn");
    // Cancelling must leave the account in place and the button usable, so the dialog is opened a
    // second time.
    await fundedUser.press("deleteAccountModal.cancel");
    await fundedUser.pressAt("remove-account-btn");
    await fundedUser.press("deleteAccountModal.delete");
    // Instead of deleting the account, the app offers a button for contacting support.
    await fundedUser.canPress("Support");
  });

  flow(
    "a user with two-factor authentication needs a code to delete their account",
    async ({ twoFaUser }) => {
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.open("profile");
      await twoFaUser.pressAt("remove-account-btn");
      await twoFaUser.press("deleteAccountModal.delete");
      // The code is requested before the app shows the support button, which is also where the
      // previous flow ends.
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.canPress("Support");
    },
  );

  flow("the user deletes an empty account and is signed out", async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    await newUser.open("profile");
    await newUser.pressAt("remove-account-btn");
    await newUser.press("deleteAccountModal.delete");
    // Both texts must be found: the success message and the login button of the welcome screen.
    await newUser.sees("deleteAccount.success", "welcomeScreen.login");
  });
});

flow("the user can choose another user ID after the first one was rejected", async ({ fundedUser }) => {
  await fundedUser.returnAfter("minutes", "/userId");
  // "a b" contains a space and is rejected. The field and the button must stay usable afterwards,
  // because the second round enters "ada" through them.
  for (const id of ["a b", "ada"]) {
    await fundedUser.write("profileSettingsScreen.updateUserIdLabel", id);
    await fundedUser.press("profileSettingsScreen.updateBtn");
  }
  await fundedUser.press("userSettings.profile");
  await fundedUser.sees("ada");
});
