import { flow, inEachLayout } from "./harness";

const FIRST_WALLETS = ["Bitcoin", "Ethereum", "Tether"];

inEachLayout(() => {
  flow("a newcomer signs in with Google and has wallets", async ({ newUser }) => {
    await newUser.openApp();
    await newUser.signInWithGoogle();
    await newUser.sees("congratulationsScreen.title");
    await newUser.press("congratulationsScreen.start");
    await newUser.createPin("2580");
    await newUser.pressAt("step-1-btn-close");
    await newUser.sees(...FIRST_WALLETS);
    await newUser.seesOwnTheme();
  });

  flow("a newcomer signs up with Apple and has wallets", async ({ newUser }) => {
    await newUser.openApp();
    await newUser.signUpWithApple();
    await newUser.press("congratulationsScreen.start");
    await newUser.createPin("2580");
    await newUser.pressAt("step-1-btn-close");
    await newUser.sees(...FIRST_WALLETS);
  });

  flow("a careful user enters a one-time code after the PIN", async ({ twoFaUser }) => {
    await twoFaUser.protect("login");
    await twoFaUser.openApp();
    await twoFaUser.signInWithGoogle();
    await twoFaUser.enterPin("1234");
    await twoFaUser.enterOneTimeCode("000000");
    await twoFaUser.sees("errors.2faMismatch");
    await twoFaUser.press("authErrorScreen.tryAgain");
    await twoFaUser.enterOneTimeCode();
    await twoFaUser.sees("Bitcoin");
  });

  flow("a finger does for the PIN", async ({ fundedUser }) => {
    await fundedUser.setUpFingerprint();
    await fundedUser.openApp();
    await fundedUser.signInWithGoogle();
    await fundedUser.sees("Bitcoin");
  });
});

flow(
  "who has to look up his code in another app signs in on Apple's page all the same",
  async ({ newUser }) => {
    await newUser.openApp();
    await newUser.signUpWithAppleAfterAppSwitches();
    await newUser.sees("congratulationsScreen.title");
  },
);

flow("who left Apple's page open signs in on the next one", async ({ newUser }) => {
  await newUser.openApp();
  await newUser.signUpWithAppleOnSecondAttempt();
  await newUser.sees("congratulationsScreen.title");
});

flow("who left Apple's page open signs in on that of Google", async ({ newUser }) => {
  await newUser.openApp();
  await newUser.signUpWithGoogleAfterApple();
  await newUser.sees("congratulationsScreen.title");
});

flow("the next user finds nothing of the last one", async ({ fundedUser, newUser, device }) => {
  await fundedUser.returnAfter("minutes");
  await fundedUser.sees("Bitcoin");
  await fundedUser.followLink("com.tovrinwallet://newWallet");
  await fundedUser.sees("currencySelection.addCoin");
  await fundedUser.followLink("com.tovrinwallet://gone");
  await fundedUser.sees("notFound.title");
  await fundedUser.endSessions();
  await fundedUser.press("SignIn.failed.button");
  await fundedUser.canPress("welcomeScreen.login");
  await device.page.goBack();

  await newUser.signInWithGoogle();
  await newUser.press("congratulationsScreen.start");
  await newUser.createPin("2580");
  await newUser.pressAt("step-1-btn-close");
  await newUser.sees("walletsScreen.totalBalance");
});
