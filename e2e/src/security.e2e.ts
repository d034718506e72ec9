import { flow, inEachLayout } from "./harness";

inEachLayout(() => {
  flow("an authenticator protects the wallet, until its user wants it no more", async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.openApp("/security");
    await fundedUser.press("secureSettingsScreen.twoFactorAuth.auth");
    await fundedUser.press("twoFaWelcomeScreen.button");
    await fundedUser.saveSetupKey();
    await fundedUser.press("2FA.enableAuth.step3.button");
    await fundedUser.enterOneTimeCode(fundedUser.readAuthenticator(10));
    await fundedUser.sees("errors.twoFAIncorrect");
    await fundedUser.enterOneTimeCode();
    await fundedUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");

    await fundedUser.press("totpAction.login");
    await fundedUser.press("secureTwoFactorAuthScreen.submit");
    await fundedUser.enterOneTimeCode();
    await fundedUser.sees("promptOtpToChange2FASettings.successMessage");
    await fundedUser.press("secureTwoFactorAuthScreen.disable2FAButton");
    await fundedUser.enterOneTimeCode("000000");
    await fundedUser.sees("errors.twoFAIncorrect");
    await fundedUser.enterOneTimeCode();
    await fundedUser.sees("secureTwoFactorAuthScreen.disableTwoFactorAuth.successMessage");
  });

  flow("codes come by Telegram, until another provider takes over", async ({ fundedUser, layout }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.openApp("/security");
    await fundedUser.press("secureSettingsScreen.twoFactorAuth.tg");
    await fundedUser.press("twoFaWelcomeScreen.button");
    await fundedUser.linkTelegram();
    await fundedUser.sees("linkToTelegram.messages.success");
    await fundedUser.press("2FA.enableTelegram.step3.button");
    await fundedUser.sees("error.unableSendTelegram.title");
    await fundedUser.startTelegramBot();
    await fundedUser.press("2FA.enableTelegram.step3.button");
    await fundedUser.sees("2FA.resendCode");
    await fundedUser.enterOneTimeCode(fundedUser.readTelegram());
    await fundedUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");

    await fundedUser.press("GoBack.text");
    await fundedUser.press("secureSettingsScreen.twoFactorAuth.auth");
    await fundedUser.press("2FA.changeMethod.modalConfirm.disable2FA.button");
    await fundedUser.sees("2FA.resendCode");
    await fundedUser.enterOneTimeCode(fundedUser.readTelegram());
    if (layout === "wide") {
      await fundedUser.sees("secureTwoFactorAuthScreen.disableTwoFactorAuth.successMessage");
      await fundedUser.press("secureSettingsScreen.twoFactorAuth.auth");
      await fundedUser.press("twoFaWelcomeScreen.button");
    }
    await fundedUser.saveSetupKey();
    await fundedUser.press("2FA.enableAuth.step3.button");
    await fundedUser.enterOneTimeCode();
    await fundedUser.sees("2FA.settings.block2.title");
  });

  flow(
    "the key of Apple Passwords outlives a restart and a turned tablet",
    async ({ fundedUser, device, layout }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.openApp("/linkAuthenticator?providerKind=akm");
      await fundedUser.saveSetupKey();
      await device.resize(layout === "wide" ? "phone" : "wide");
      await device.page.reload();
      await fundedUser.press("2FA.enableApplePasswords.step3.button");
      await device.resize(layout);
      await fundedUser.enterOneTimeCode();
      await fundedUser.sees("secureTwoFactorAuthScreen.activateTwoFactorAuth.successMessage");
    },
  );

  flow("a finger confirms in place of a code", async ({ twoFaUser }) => {
    await twoFaUser.setUpFinger("2fa");
    await twoFaUser.returnAfter("minutes");
    await twoFaUser.openApp("/2fa");
    await twoFaUser.press("secureTwoFactorAuthScreen.disable2FAButton");
    await twoFaUser.sees("secureTwoFactorAuthScreen.disableTwoFactorAuth.successMessage");
  });
});
