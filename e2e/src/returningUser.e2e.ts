import { expect } from "vitest";
import { flow, isSimulatedPhone, runInEachLayout, runInEachTheme } from "./harness";

runInEachTheme(() => {
  flow("wrong PINs lock the user out for a while", async ({ fundedUser, server }) => {
    server.control.config({ numbers: { pinAttempts: 2 } });
    await fundedUser.returnAfter("hours");
    await fundedUser.enterPin("4321");
    await fundedUser.sees("checkPinScreen.error");
    await fundedUser.enterPin("4321");
    await fundedUser.sees("checkPinScreen.tooManyAttempsError");
    await fundedUser.enterPin("1234");
    await fundedUser.sees("checkPinScreen.tooManyAttempsError");
    server.control.clock({ offset_ms: 5 * 60_000 });
    await fundedUser.enterPin("1234");
    await fundedUser.sees("Bitcoin");
  });

  flow("an app that was started offline connects when the user tries again", async ({ fundedUser }) => {
    await fundedUser.device.goOffline();
    await fundedUser.returnAfter("minutes");
    // The app first tries to connect for a while.
    await fundedUser.sees("waitingAuthScreen.pending");
    await fundedUser.sees("Error.no.internet.title");
    await fundedUser.device.goOnline();
    await fundedUser.press("authErrorScreen.tryAgain");
    await fundedUser.sees("Bitcoin");
  });
});

runInEachLayout(() => {
  flow(
    "a returning user unlocks the app with their fingerprint",
    { tags: ["main"] },
    async ({ fundedUser }) => {
      await fundedUser.setUpFingerprint();
      await fundedUser.returnAfter("hours");
      await fundedUser.sees("Bitcoin");
    },
  );

  flow("a link to the exchange opens after the user has entered the PIN", async ({ fundedUser }) => {
    const exchanges = async () => {
      await fundedUser.press("Bitcoin");
      await fundedUser.canPress("exchangeCrypto.swap");
    };
    await fundedUser.returnAfter("hours", "/sourceCryptoToExchange");
    await fundedUser.enterPin("1234");
    await exchanges();
    await fundedUser.returnAfter("hours");
    await fundedUser.sees("checkPinScreen.title");
    await fundedUser.followLink("com.tovrinwallet://sourceCryptoToExchange");
    await fundedUser.enterPin("1234");
    await exchanges();
  });

  flow("the user has to sign in again if they haven't opened the app for months", async ({ fundedUser }) => {
    await fundedUser.returnAfter("months");
    await fundedUser.canPress("welcomeScreen.login");
  });

  flow(
    "animations stop while the user can't see them",
    async ({ longTimeUser, layout, device: { page }, server }) => {
      const seesNothingMove = () =>
        expect.poll(() => page.evaluate("document.getAnimations().length"), { timeout: 10_000 }).toBe(0);
      await longTimeUser.returnAfter("hours");
      await longTimeUser.sees("checkPinScreen.title");
      await seesNothingMove();
      if (layout === "phone") {
        // Keep the wallet list in its loading state while the history covers it.
        server.control.hold("currencies.rates.get");
      }
      await longTimeUser.enterPin("1234");
      await longTimeUser.open("history");
      await page.getByTestId("history-1-item").waitFor();
      await seesNothingMove();
    },
  );
});

flow(
  "the app still works if the user switches to another app right after opening it",
  async ({ fundedUser, device }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.sees("Bitcoin");
    await device.setVisible(false);
    // Stay in the background for more than two seconds. Reanimated would then forget the result of the opening
    // animation, and the views would jump back to its start. A feature flag in `app/package.json` prevents this.
    await device.page.waitForTimeout(2500);
    await device.setVisible(true);
    await fundedUser.open("receive");
    await fundedUser.sees("Ethereum");
  },
);

// Only run this on the simulated phone, which delivers the link once the app has started. In a browser, the app misses
// links while it is still loading.
flow.runIf(isSimulatedPhone)(
  "the app opens a link that the user follows while the app is still starting",
  async ({ fundedUser }) => {
    await fundedUser.returnAfter("minutes");
    await fundedUser.followLink("com.tovrinwallet://long/gone");
    await fundedUser.sees("notFound.title");
  },
);
