/*
 * Checks how two-factor authentication gets switched on, changed and switched off, starting from
 * the settings, from a direct link or in the middle of a payment. The flows act as a user and wait
 * for messages on the screen, while server.control lets some of them read the account, change it
 * or interrupt an answer. Wrong codes come before right ones, to show that a refusal changes
 * nothing and leaves the prompt usable. Flows that resize the device switch to the opposite layout
 * and then return to the one they started in.
 */
import { expect } from "vitest";
import { flow, runInEachLayout, waitForApiCall } from "./harness";

const ENABLE = "accounts.totp.set";
const BITCOIN = "1BoatSLRHtKNngkdXEeobR76b53LETtpyT";

runInEachLayout(() => {
  flow("the user sets up two-factor authentication, and turns it off again", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes", "/security");
    await fundedUser.press("secureSettingsScreen.twoFactorAuth.auth");
    await fundedUser.press("twoFaWelcomeScreen.button");
    await fundedUser.saveSetupKey();
    await fundedUser.press("2FA.enableAuth.step3.button");
    // This code has to be refused. The next one is entered without reopening the prompt, so the
    // refusal must leave the setup in progress.
    await fundedUser.enterOneTimeCode(fundedUser.getAuthenticatorCode(10));
    await fundedUser.sees("errors.twoFAIncorrect");
    await fundedUser.enterOneTimeCode();
    await fundedUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");

    await fundedUser.press("totpAction.login");
    await fundedUser.press("secureTwoFactorAuthScreen.submit");
    await fundedUser.enterOneTimeCode();
    await fundedUser.sees("promptOtpToChange2FASettings.successMessage");
    await fundedUser.press("secureTwoFactorAuthScreen.disable2FAButton");
    // A wrong code must not switch the protection off. The same prompt then has to accept the
    // right one.
    await fundedUser.enterOneTimeCode("000000");
    await fundedUser.sees("errors.twoFAIncorrect");
    await fundedUser.enterOneTimeCode();
    await fundedUser.sees("secureTwoFactorAuthScreen.disableTwoFactorAuth.successMessage");
  });

  flow(
    "the user receives one-time codes by Telegram, and then switches to an authenticator app",
    async ({ fundedUser, device, layout }) => {
      await fundedUser.returnAfter("minutes", "/security");
      await fundedUser.press("secureSettingsScreen.twoFactorAuth.tg");
      await fundedUser.press("twoFaWelcomeScreen.button");
      await fundedUser.linkTelegram();
      await fundedUser.sees("linkToTelegram.messages.success");
      // Pressed while the bot hasn't been started, so the app has to report that it can't send a
      // message. Once the bot runs, the flow continues without a second press.
      await fundedUser.press("2FA.enableTelegram.step3.button");
      await fundedUser.sees("error.unableSendTelegram.title");
      await fundedUser.startTelegramBot();
      await fundedUser.sees("2FA.resendCode");
      // The code is read before enterOneTimeCode begins, because it is an argument. It therefore
      // has to have been sent by now, which is why the flow waits for the resend text first.
      await fundedUser.enterOneTimeCode(fundedUser.getTelegramCode());
      await fundedUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");

      await fundedUser.goBack();
      await fundedUser.press("secureSettingsScreen.twoFactorAuth.auth");
      // Changes the layout while the app asks whether to replace the current method. The question
      // has to survive the change to the other layout, and is answered after the change back.
      await device.resize(layout === "wide" ? "phone" : "wide");
      await fundedUser.sees("2FA.changeMethod.modalConfirm.title");
      await device.resize(layout);
      await fundedUser.press("2FA.changeMethod.modalConfirm.disable2FA.button");
      await fundedUser.sees("2FA.resendCode");
      await fundedUser.enterOneTimeCode(fundedUser.getTelegramCode());
      // In the wide layout, switching Telegram off ends with its own success message, and the user
      // has to choose the authenticator app again. In the phone layout, the flow leads straight on
      // to the setup key.
      if (layout === "wide") {
        await fundedUser.sees("secureTwoFactorAuthScreen.disableTwoFactorAuth.successMessage");
        await fundedUser.press("secureSettingsScreen.twoFactorAuth.auth");
        await fundedUser.press("twoFaWelcomeScreen.button");
      }
      await fundedUser.saveSetupKey();
      await fundedUser.press("2FA.enableAuth.step3.button");
      await fundedUser.enterOneTimeCode();
      await fundedUser.sees("2FA.settings.block2.title");
    },
  );

  flow(
    "the user needs a code from their authenticator app to add Telegram for one-time codes",
    async ({ twoFaUser, server }) => {
      // Reads the channels from the server's account at the time of each call, not from the
      // screen. An account without channels gives an empty list. The comparisons below depend on
      // the order, so "common" has to come before "telegram".
      const getChannels = () =>
        Object.keys(server.control.account({ account: "demo2fa" }).totp_settings.channels ?? {});
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.open("security");
      await twoFaUser.press("secureSettingsScreen.twoFactorAuth.tg");
      await twoFaUser.linkTelegram();
      await twoFaUser.sees("linkToTelegram.messages.success", "demo2fa");
      await twoFaUser.press("2FA.enableTelegram.step3.button");
      await twoFaUser.enterOneTimeCode("000000");
      await twoFaUser.sees("errors.twoFAIncorrect");
      expect(getChannels()).toEqual(["common"]);
      // This code is right, but the bot isn't running yet. The check after it shows that a correct
      // code alone doesn't add the channel while messages can't be delivered.
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.sees("error.unableSendTelegram.title");
      expect(getChannels()).toEqual(["common"]);
      await twoFaUser.startTelegramBot();
      expect(twoFaUser.getTelegramCode()).toBe("");
      // Starting the bot doesn't resume the attempt here, in contrast to the flow for a user
      // without an authenticator app. The button has to be pressed again, and the confirming code
      // is the user's usual one-time code, not one from Telegram.
      await twoFaUser.press("2FA.enableTelegram.step3.button");
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");
      expect(getChannels()).toEqual(["common", "telegram"]);
    },
  );

  flow(
    "the setup key for Apple Passwords stays the same after a restart and after rotating the tablet",
    async ({ fundedUser, device, layout }) => {
      await fundedUser.returnAfter("minutes", "/linkAuthenticator?providerKind=akm");
      await fundedUser.saveSetupKey();
      // The reload happens in the other layout, and the change back comes after the setup has
      // moved on to the code prompt. The code at the end fits only if the app still uses the key
      // that was saved at the start.
      await device.resize(layout === "wide" ? "phone" : "wide");
      await device.page.reload();
      await fundedUser.press("2FA.enableApplePasswords.step3.button");
      await device.resize(layout);
      await fundedUser.enterOneTimeCode();
      await fundedUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");
    },
  );

  flow(
    "the user can set up two-factor authentication during a payment, and then finish the payment",
    async ({ fundedUser, layout }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("send");
      await fundedUser.press("Bitcoin");
      await fundedUser.write("sendCrypto.addressForm.placeholder", BITCOIN);
      await fundedUser.write("sendCrypto.paymentForm.label", "0.02");
      await fundedUser.goOn();
      await fundedUser.acceptCommission(layout);
      await fundedUser.sees(BITCOIN);
      // Continuing from the confirmation opens the request to set up two-factor authentication
      // instead of a code prompt. The payment has to wait in the background until the setup is
      // done.
      await fundedUser.goOn();
      await fundedUser.sees("2fa.requiredModal.title");
      await fundedUser.press("secureSettingsScreen.twoFactorAuth.auth");
      await fundedUser.saveSetupKey();
      await fundedUser.press("2FA.enableAuth.step3.button");
      await fundedUser.enterOneTimeCode();
      // Looks for the address along with the message, to show that the user is back at the
      // confirmation and the payment still has its data.
      await fundedUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage", BITCOIN);
      await fundedUser.goOn();
      // This second code confirms the payment. The one before it only completed the setup.
      await fundedUser.enterOneTimeCode();
      await fundedUser.sees("sendCrypto.success.sendToAddressText");
    },
  );

  flow(
    "the app fills in a one-time code that the user has copied in another app",
    async ({ fundedUser, device }) => {
      await fundedUser.returnAfter("minutes", "/linkAuthenticator?providerKind=common");
      await fundedUser.saveSetupKey();
      await device.copyInOtherApp("the setup key");
      await fundedUser.press("2FA.enableAuth.step3.button");
      // Waits for the clipboard to settle before the real code is copied. Otherwise, a late change
      // by the app could overwrite the code.
      await expect.poll(() => device.page.evaluate(() => navigator.clipboard.readText())).toBe("");
      await device.copyInOtherApp(fundedUser.getAuthenticatorCode());
      await fundedUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");
      // Clear the clipboard, because the next flow uses the same one.
      await device.copyInOtherApp("");
    },
  );

  flow(
    "the user learns that the authenticator app is set up, even if the server's answer gets lost",
    async ({ fundedUser, server }) => {
      await fundedUser.returnAfter("minutes", "/linkAuthenticator?providerKind=common");
      await fundedUser.saveSetupKey();
      await fundedUser.press("2FA.enableAuth.step3.button");
      // The order of these steps matters. The hold must be in place before the code is entered, as
      // that triggers the call. Waiting for the call shows that the request has arrived, and
      // disconnecting before the release means that the answer has no connection to travel on. The
      // app still has to end up at the success message.
      const release = server.control.hold(ENABLE);
      await fundedUser.enterOneTimeCode();
      await waitForApiCall(server, ENABLE);
      server.control.disconnect();
      release();
      await fundedUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");
    },
  );

  flow(
    "the settings show that two-factor authentication has been turned off on another device",
    async ({ twoFaUser, server }) => {
      await twoFaUser.returnAfter("minutes", "/2fa");
      // Makes sure that the button is there to begin with. Without this, the check for its absence
      // could pass before the screen has loaded.
      await twoFaUser.sees("secureTwoFactorAuthScreen.disable2FAButton");
      // Changes the account on the server while the user does nothing, so the open screen has to
      // follow without a press or a reload.
      server.control.account({ account: "demo2fa", patch: { tfa: false } });
      await twoFaUser.seesNoMore("secureTwoFactorAuthScreen.disable2FAButton");
      await twoFaUser.sees("secureSettingsScreen.twoFactorAuth.auth");
    },
  );

  flow("the user can use their fingerprint to turn off two-factor authentication", async ({ twoFaUser }) => {
    await twoFaUser.setUpFingerprint("2fa");
    await twoFaUser.returnAfter("minutes", "/2fa");
    // No code is entered after this press, so the fingerprint has to be enough.
    await twoFaUser.press("secureTwoFactorAuthScreen.disable2FAButton");
    await twoFaUser.sees("secureTwoFactorAuthScreen.disableTwoFactorAuth.successMessage");
  });
});
