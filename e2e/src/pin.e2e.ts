/*
 * Covers the PIN screen as a lock over the app, and the settings that change the PIN or replace it
 * with a fingerprint. Flows that need the lock return after "hours", while those that go straight
 * to the settings return after "minutes". Some flows run on the simulated phone alone, where they
 * try to reach buttons beneath the lock or use a tiny screen.
 */
import { describe } from "vitest";
import { flow, getStableBoundingBox, isSimulatedPhone, runInEachLayout, waitForApiCall } from "./harness";

/** The button that simulates a touch of the fingerprint sensor. */
const SENSOR = "Touch the sensor";
/**
 * The name of the API call that checks the PIN, used both to hold the call and to wait for it.
 */
const SIGN_IN = "accounts.auth";

flow(
  "the app accepts a PIN that the user types quickly with two thumbs",
  { tags: ["main"] },
  async ({ fundedUser }) => {
    await fundedUser.returnAfter("hours");
    await fundedUser.enterPinFast("1234");
    await fundedUser.sees("Bitcoin");
  },
);

flow.runIf(isSimulatedPhone)(
  "the user can't press buttons under the PIN screen with a hardware keyboard",
  async ({ fundedUser, device: { page } }) => {
    // Dispatching the event on the element reaches the button even while the PIN screen covers it,
    // which a normal click would not.
    const pressMenu = () => page.getByTestId("main-burger-btn").dispatchEvent("keydown", { key: "Enter" });
    await fundedUser.returnAfter("hours");
    await fundedUser.sees("checkPinScreen.title");
    await pressMenu();
    await fundedUser.enterPin("1234");
    await fundedUser.sees("Bitcoin");
    // The same key press must open the menu now. Without this step, the flow would also pass if
    // the simulated key never worked at all.
    await pressMenu();
    await fundedUser.sees("authErrorScreen.resignOut");
  },
);

flow.runIf(isSimulatedPhone)(
  "the user can't tap buttons under the PIN screen while the PIN is being checked",
  async ({ fundedUser, server, device: { page } }) => {
    await fundedUser.returnAfter("hours", "/menu");
    // Hold the call before the PIN is entered, and click only once the call has arrived. The click
    // then falls into the time when the PIN is complete but not yet confirmed.
    const release = server.control.hold(SIGN_IN);
    await fundedUser.enterPin("1234");
    await waitForApiCall(server, SIGN_IN);
    // Click by coordinates, because a locator's click would wait until nothing covers the button.
    // The box must have stopped moving, or the point 20 pixels inside its corner could miss.
    const { x, y } = await getStableBoundingBox(page.getByTestId("menu-secure"));
    await page.mouse.click(x + 20, y + 20);
    release();
    await fundedUser.canPress("userSettings.secure");
  },
);

describe("with very large text", () => {
  flow.override({ look: { language: "fr", theme: "light", fontScale: 2 } });
  flow.runIf(isSimulatedPhone)(
    "a user who has forgotten the PIN can sign out while PIN entry is locked",
    async ({ fundedUser, server, device: { page } }) => {
      // With one attempt allowed, the single wrong PIN below already locks the entry.
      server.control.config({ numbers: { pinAttempts: 1 } });
      // A 320 by 568 screen with text at double size leaves little room, and the sign-out button
      // must still be reachable.
      await page.setViewportSize({ width: 320, height: 568 });
      await fundedUser.returnAfter("hours");
      await fundedUser.enterPin("9999");
      await fundedUser.sees("checkPinScreen.errorAction");
      await fundedUser.press("authErrorScreen.resignOut");
      await fundedUser.sees("welcomeScreen.login");
    },
  );
});

runInEachLayout(() => {
  flow(
    "the user changes the PIN after mistyping the old one, and then opens the app with the new PIN",
    async ({ fundedUser, layout }) => {
      await fundedUser.returnAfter("minutes");
      await fundedUser.open("security");
      await fundedUser.press(
        layout === "wide" ? "lgSecureSettingsScreen.pinCardButton" : "secureSettingsScreen.pinCode",
      );
      await fundedUser.sees("setPinSecure.pinOld.title");
      await fundedUser.enterPin("9999");
      await fundedUser.sees("setPinSecure.pinOld.error");
      // The wrong PIN keeps the user at the same step, so the old PIN can be entered right away.
      await fundedUser.enterPin("1234");
      await fundedUser.sees("setPinSecure.pinNew.title");
      await fundedUser.enterPin("4321");
      await fundedUser.sees("createPinScreen.confirm.title");
      await fundedUser.enterPin("4321");
      await fundedUser.sees("createPinScreen.successMessage");
      // Let the PIN screens disappear before restarting the app, so that the change is finished.
      await fundedUser.seesNoMore("setPinSecure.pinNew.title");
      await fundedUser.returnAfter("hours");
      await fundedUser.enterPin("4321");
      await fundedUser.sees("Bitcoin");
    },
  );

  flow(
    "the user replaces the PIN and one-time codes with the fingerprint, and then switches back to the PIN",
    { tags: ["main"] },
    async ({ twoFaUser, layout }) => {
      await twoFaUser.returnAfter("minutes");
      await twoFaUser.open("security");
      if (layout === "phone") {
        await twoFaUser.press("secureSettingsScreen.biometric");
      }
      // Switching on takes two proofs: the sensor, and then the secret being replaced, which is
      // the PIN for signing in and a one-time code for transactions. Switching off at the end asks
      // for neither.
      await twoFaUser.toggle("biometricSettings.login");
      await twoFaUser.press(SENSOR);
      await twoFaUser.enterPin("1234");
      await twoFaUser.seesSwitch("biometricSettings.login", "on");
      await twoFaUser.toggle("biometricSettings.transaction");
      await twoFaUser.press(SENSOR);
      await twoFaUser.enterOneTimeCode();
      await twoFaUser.seesSwitch("biometricSettings.transaction", "on");
      await twoFaUser.toggle("biometricSettings.login");
      await twoFaUser.seesSwitch("biometricSettings.login", "off");
    },
  );
});
