/*
 * Tests the state behind the PIN screen against a test server, with time moved forward by tick.
 * The helpers take a user to the point where the PIN is asked for, open a screen and type into it.
 * An attempt ends the life of a screen in the real app, so the tests open a new one to see what
 * went wrong with the last attempt.
 */
import { ASK_PIN, UNAUTHORIZED } from "core";
import { createTestRoot, type TestRoot } from "core/testing";
import { expect, it } from "vitest";
import { DELAY_FOR_VISIBLE_FULL_PIN } from "../../../parts/PinScreen/pinLengthAndLockout";
import { CheckPinBindingState } from "./CheckPinBindingState";

const google = (token: string) => ({ provider: "google", token }) as const;

/** Opens the screen. The app opens a new one after each attempt to sign in. */
async function open({ root }: TestRoot) {
  const screen = new CheckPinBindingState(root);
  await screen.refresh();
  return screen;
}

/**
 * Ticks through the delay after which a complete PIN is sent. The sign-in may still be running
 * afterwards, which is why the tests wait with until for a successful one.
 */
async function enter({ tick }: TestRoot, screen: CheckPinBindingState, pin: string) {
  screen.setPinCode(pin);
  await tick(DELAY_FOR_VISIBLE_FULL_PIN);
}

async function createVisitor(user = "demo", clockError = 0) {
  const app = await createTestRoot({ clockError });
  await app.tick(0);
  await app.root.authClient.preSignIn(google(user));
  return app;
}

it("waits a moment before it sends a complete PIN, so that the user can correct the last digit", async () => {
  const app = await createVisitor();
  const { root, server, tick, until } = app;
  const screen = await open(app);
  // Two ways to stop a PIN that is about to be sent: deleting a digit one millisecond before the
  // delay ends, and closing the screen. After both, the last call is still the one from before the
  // PIN screen.
  screen.setPinCode("1235");
  await tick(DELAY_FOR_VISIBLE_FULL_PIN - 1);
  screen.setPinCode("123");
  await tick(DELAY_FOR_VISIBLE_FULL_PIN);
  screen.setPinCode("1234");
  screen.onUnmount();
  await tick(DELAY_FOR_VISIBLE_FULL_PIN);
  expect(server.calls().at(-1)?.name).toBe("POST api/v1/auth/pre_sign_in");
  await enter(app, screen, "1234");
  await until(() => root.appStateHelper.isReadyToMakeRequests);
});

// The clock is wrong by ten minutes, twice the length of the lockout. If the app compared the
// server's time with the phone's uncorrected clock, a fast phone would see the lockout as over and
// a slow one would show about 15 minutes.
it.each([
  ["right", 0],
  ["fast", 600_000],
  ["slow", -600_000],
])(
  "shows how long the user has to wait after too many wrong PINs (phone's clock: %s)",
  async (_, clockError) => {
    const app = await createVisitor("demo", clockError);
    const { root, tick, until } = app;
    const errors: (string | undefined)[] = [];
    // Tries wrong PINs until the lockout begins, so the test doesn't depend on how many attempts
    // the server allows. Each round uses one screen to enter the PIN and a second one to read the
    // error, which must vanish as soon as the user types a digit.
    while (!errors.at(-1)?.startsWith("Too many")) {
      const screen = await open(app);
      await enter(app, screen, "0000");
      expect(root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
      const next = await open(app);
      errors.push(next.errorText);
      next.setPinCode("1");
      expect(next.errorText).toBeUndefined();
    }
    // Comparing sets ignores how often the message occurred, but still requires at least one
    // ordinary error before the lockout.
    expect(new Set(errors.slice(0, -1))).toEqual(new Set(["Wrong PIN code"]));
    expect(errors.at(-1)).toBe("Too many incorrect attempts! Try again in 5 minutes.");

    // Wait a second longer, because the server reports its time in whole seconds.
    await tick(5 * 60_000 + 1000);
    expect((await open(app)).errorText).toBe("Wrong PIN code");
    await enter(app, await open(app), "1234");
    await until(() => root.appStateHelper.isReadyToMakeRequests);
  },
);

it("returns to the welcome screen if the account no longer has a PIN", async () => {
  const app = await createVisitor();
  const { root, server, tick } = app;
  // The PIN disappears after the app has been told to ask for it, so the app learns of this from
  // the failed attempt. The next screen then reports it and signs the user out.
  server.account({ account: "demo", patch: { pin: null } });
  await enter(app, await open(app), "1234");
  await open(app);
  await tick(0);
  expect(root.flashMessage.getMessages()).toMatchObject([{ title: "error.pinNotSet", variant: "danger" }]);
  expect(root.authState.latest?.result?.kind).toBe(UNAUTHORIZED);
  expect(root.signOutReasonLog.records[0]?.content.body).toBe("Deleting session, Pin not set");
});

/** Lets a user turn on biometrics, sign out and return to the PIN screen. */
async function createVisitorWithBiometrics() {
  // Biometrics can be added only with a signed-in user here, so the helper signs in, adds them
  // with the PIN, and then starts a new sign-in that stops at the PIN screen.
  const app = await createTestRoot();
  const { root, signIn } = app;
  await signIn("demo");
  expect((await open(app)).canSignInWithBiometrics).toBe(false);
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  await root.authClient.signOut();
  await root.authClient.preSignIn(google("demo"));
  return app;
}

it("still lets the user sign in with biometrics after a wrong PIN", async () => {
  const app = await createVisitorWithBiometrics();
  const { root, until } = app;
  await enter(app, await open(app), "0000");
  const screen = await open(app);
  expect(screen.canSignInWithBiometrics).toBe(true);
  await screen.activateBiometrics();
  await (await open(app)).activateBiometrics();
  await until(() => root.appStateHelper.isReadyToMakeRequests);
});

it("stops offering biometrics after the phone has invalidated the biometric key, but still accepts the PIN", async () => {
  const app = await createVisitorWithBiometrics();
  const { root, device, until } = app;
  const screen = await open(app);
  expect(screen.canSignInWithBiometrics).toBe(true);
  device.biometrics.answer = "cancel";
  // Two activations at the same time must share a single prompt, as the list of prompts shows.
  await Promise.all([screen.activateBiometrics(), screen.activateBiometrics()]);
  expect(device.biometrics.prompts).toEqual(["Sign in with biometrics"]);

  device.biometrics.addFinger();
  await screen.activateBiometrics();
  expect(screen.canSignInWithBiometrics).toBe(false);

  // A sensor that doesn't respond must not keep the screen from opening. It opens without
  // biometrics, and the PIN still works.
  device.biometrics.isSensorAvailable = () => Promise.reject(new Error("No answer"));
  expect((await open(app)).canSignInWithBiometrics).toBe(false);
  await enter(app, screen, "1234");
  await until(() => root.appStateHelper.isReadyToMakeRequests);
});
