/*
 * Checks the ways into the app: Google, Apple, the PIN, a fingerprint and a one-time code, as well
 * as sign-ins on Apple's page that are interrupted. New users pass a congratulations screen and
 * create a PIN, while returning users enter theirs or use a fingerprint. The last flow lets two
 * users follow each other on one device.
 */
import { flow, runInEachLayout } from "./harness";

const FIRST_WALLETS = ["Bitcoin", "Ethereum", "Tether"];

runInEachLayout(() => {
  flow("a new user signs in with Google and sees their first wallets", async ({ newUser }) => {
    await newUser.openApp();
    await newUser.signInWithGoogle();
    await newUser.sees("congratulationsScreen.title");
    await newUser.press("congratulationsScreen.start");
    await newUser.createPin("2580");
    await newUser.pressAt("step-1-btn-close");
    await newUser.sees(...FIRST_WALLETS);
    await newUser.seesOwnTheme();
  });

  flow("a new user signs up with Apple and sees their first wallets", async ({ newUser }) => {
    await newUser.openApp();
    await newUser.signUpWithApple();
    await newUser.press("congratulationsScreen.start");
    await newUser.createPin("2580");
    await newUser.pressAt("step-1-btn-close");
    await newUser.sees(...FIRST_WALLETS);
  });

  flow("a user with two-factor authentication enters a code after the PIN", async ({ twoFaUser }) => {
    // Has to come before the sign-in, which would otherwise not ask for a code.
    await twoFaUser.protect("login");
    await twoFaUser.openApp();
    await twoFaUser.signInWithGoogle();
    await twoFaUser.enterPin("1234");
    await twoFaUser.enterOneTimeCode("000000");
    await twoFaUser.sees("errors.2faMismatch");
    // A wrong code leads to an error screen here, so the user has to return to the prompt before
    // entering another one.
    await twoFaUser.press("authErrorScreen.tryAgain");
    await twoFaUser.enterOneTimeCode();
    await twoFaUser.sees("Bitcoin");
  });

  flow("the user signs in with their fingerprint instead of the PIN", async ({ fundedUser }) => {
    // Prepared before the app opens. No PIN is entered afterwards, so the wallets have to appear
    // right after the Google sign-in.
    await fundedUser.setUpFingerprint();
    await fundedUser.openApp();
    await fundedUser.signInWithGoogle();
    await fundedUser.sees("Bitcoin");
  });
});

flow(
  "the user can switch to another app to look up a code while signing in on Apple's page",
  async ({ newUser }) => {
    await newUser.openApp();
    await newUser.signUpWithAppleAfterAppSwitches();
    await newUser.sees("congratulationsScreen.title");
  },
);

flow("a user who has left Apple's sign-in page without finishing can start again", async ({ newUser }) => {
  await newUser.openApp();
  // Ends at the same screen as an undisturbed sign-up, so the abandoned attempt must not block the
  // next one.
  await newUser.signUpWithAppleOnSecondAttempt();
  await newUser.sees("congratulationsScreen.title");
});

flow(
  "a user who has left Apple's sign-in page without finishing can sign in with Google instead",
  async ({ newUser }) => {
    await newUser.openApp();
    // Switches providers after the abandoned attempt, which must not tie the user to Apple.
    await newUser.signUpWithGoogleAfterApple();
    await newUser.sees("congratulationsScreen.title");
  },
);

flow(
  "the next user of the phone doesn't see the previous user's screen",
  async ({ fundedUser, newUser, device }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.sees("Bitcoin");
    // These links put several screens of the first user into the browser's history, including one
    // for an address that doesn't exist. Without them, going back later would have little to
    // reveal.
    await fundedUser.followLink("com.tovrinwallet://newWallet");
    await fundedUser.sees("currencySelection.addCoin");
    await fundedUser.followLink("com.tovrinwallet://gone");
    await fundedUser.sees("notFound.title");
    // Ends the sessions from outside the app, so the user is signed out without having asked for
    // it and has to dismiss a message first.
    await fundedUser.endSessions();
    await fundedUser.press("SignIn.failed.button");
    await fundedUser.canPress("welcomeScreen.login");
    // Going back from the welcome screen must not bring up a screen of the previous user. The next
    // step signs in straight away, which works only if the welcome screen is showing.
    await device.page.goBack();

    await newUser.signInWithGoogle();
    await newUser.press("congratulationsScreen.start");
    await newUser.createPin("2580");
    await newUser.pressAt("step-1-btn-close");
    await newUser.sees("walletsScreen.totalBalance");
  },
);
