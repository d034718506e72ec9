import { expect } from "vitest";
import { flow, inEachLayout } from "./harness";

inEachLayout(() => {
  flow(
    "somebody takes another name and another base currency",
    async ({ fundedUser, device, layout, server }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("profile");
      if (layout === "phone") {
        await fundedUser.press("profileSettingsScreen.nicknameLabel");
      }
      await fundedUser.write("profileSettingsScreen.updateNicknameLabel", "Ada");
      await device.resize(layout === "phone" ? "wide" : "phone");
      await fundedUser.sees("profileSettingsScreen.updateNicknameLabel");
      await device.resize(layout);
      await fundedUser.press(
        layout === "phone" ? "profileSettingsScreen.updateBtn" : "profileSettingsScreen.saveButton",
      );
      await expect.poll(() => server.control.account({ account: "demo" }).name).toBe("Ada");
      await fundedUser.pressAt("profile_default_fiat_btn");
      await fundedUser.write("profileSettingsScreen.searchFiatCurrencyPlaceholder", "euro");
      await fundedUser.pressAt("1-fiat-item");
      await fundedUser.sees("EUR");
    },
  );

  flow("somebody links a Telegram account, at the second attempt", async ({ fundedUser }) => {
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

  flow("an account that still holds something is not deleted", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.open("profile");
    await fundedUser.pressAt("remove-account-btn");
    await fundedUser.press("deleteAccountModal.cancel");
    await fundedUser.pressAt("remove-account-btn");
    await fundedUser.press("deleteAccountModal.delete");
    await fundedUser.canPress("Support");
  });

  flow("a deletion asks for a code, also on a turned tablet", async ({ twoFaUser, device, layout }) => {
    await twoFaUser.returnAfter("minutes");
    await twoFaUser.open("profile");
    await twoFaUser.pressAt("remove-account-btn");
    await twoFaUser.press("deleteAccountModal.delete");
    await device.resize(layout === "phone" ? "wide" : "phone");
    await twoFaUser.enterOneTimeCode();
    await twoFaUser.canPress("Support");
  });

  flow("an empty account is deleted, and its user signed out", async ({ newUser }) => {
    await newUser.returnAfter("minutes");
    await newUser.open("profile");
    await newUser.pressAt("remove-account-btn");
    await newUser.press("deleteAccountModal.delete");
    await newUser.sees("deleteAccount.success", "welcomeScreen.login");
  });
});

flow("a user ID is changed as soon as the server takes it", async ({ fundedUser }) => {
  await fundedUser.returnAfter("minutes", "/userId");
  for (const id of ["a b", "ada"]) {
    await fundedUser.write("profileSettingsScreen.updateUserIdLabel", id);
    await fundedUser.press("profileSettingsScreen.updateBtn");
  }
  await fundedUser.press("userSettings.profile");
  await fundedUser.sees("ada");
});
