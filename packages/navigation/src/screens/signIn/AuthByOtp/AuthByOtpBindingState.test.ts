/*
 * Tests the state behind the second-factor screen with a test app whose user has already entered
 * the right PIN. createVisitor brings the app to that point, and each test then creates the state
 * itself and calls its methods directly, without rendering anything. The fake phone decides how
 * the biometric prompt ends and records the prompts it has shown.
 */
import { TwoFaProviderKind } from "api";
import { unwrap } from "common";
import { ASK_OTP } from "core";
import { createTestRoot, type TestRoot } from "core/testing";
import { expect, it } from "vitest";
import { AuthByOtpBindingState } from "./AuthByOtpBindingState";

/** Creates a user who has entered the right PIN, and still has to provide the second factor. */
async function createVisitor(prepare?: (app: TestRoot) => unknown) {
  // The order matters. The second factor and whatever prepare adds are set up while the user is
  // signed in. After signing out, the right PIN leads to the question for a code instead of into
  // the app.
  const app = await createTestRoot();
  const { root, server, signIn } = app;
  await signIn("demo2fa");
  await unwrap(root.twoFaSettingsState.update(server.code({ account: "demo2fa" }).code, [], ["login"]));
  await prepare?.(app);
  await root.authClient.signOut();
  await root.authClient.preSignIn({ provider: "google", token: "demo2fa" });
  await root.authClient.signInByPin("1234");
  expect(root.authNavigationHelper.route).toEqual({ kind: ASK_OTP });
  return app;
}

const addBiometrics = ({ root, server }: TestRoot) =>
  unwrap(root.biometricSettingsManager.addTwoFaBiometrics(server.code({ account: "demo2fa" }).code));

it("accepts biometrics instead of the code, even if the user has cancelled the first prompt", async () => {
  const { root, device, until } = await createVisitor(addBiometrics);
  const screen = new AuthByOtpBindingState(root);
  // The button stays hidden until passBiometrics has found out that biometrics can be used. A
  // cancelled prompt then leaves it visible for another try.
  expect(screen.showBiometricButton).toBe(false);
  device.biometrics.answer = "cancel";
  await screen.passBiometrics();
  expect([screen.showBiometricButton, root.authNavigationHelper.route?.kind]).toEqual([true, ASK_OTP]);
  device.biometrics.answer = "finger";
  await screen.passBiometrics();
  await until(() => root.appStateHelper.isReadyToMakeRequests);
});

it("doesn't offer biometrics if they aren't set up or the phone's sensor doesn't respond", async () => {
  const { root, device } = await createVisitor();
  const screen = new AuthByOtpBindingState(root);
  await screen.passBiometrics();
  // A sensor that rejects must count as one that can't be used. The call has to resolve without a
  // prompt, or the test would fail with this error.
  device.biometrics.isSensorAvailable = () => Promise.reject(new Error("No answer"));
  await screen.passBiometrics();
  expect([screen.showBiometricButton, device.biometrics.prompts]).toEqual([false, []]);
});

it("stops offering biometrics after the phone has invalidated the biometric key", async () => {
  const { root, device } = await createVisitor(addBiometrics);
  const screen = new AuthByOtpBindingState(root);
  // Adding a finger makes the phone invalidate the key. The button also depends on localKeysExist,
  // so it can disappear even after it was once offered.
  device.biometrics.addFinger();
  await screen.passBiometrics();
  expect(screen.showBiometricButton).toBe(false);
});

it("finds out whether Telegram sends the user's codes", async () => {
  const getProvider = async ({ root }: TestRoot) => {
    const screen = new AuthByOtpBindingState(root);
    await screen.refreshProvider();
    return screen.twoFaProvider;
  };
  // This user has the second factor but no Telegram, so the provider stays undefined and the
  // screen offers no way to send the code again.
  expect(await getProvider(await createVisitor())).toBeUndefined();
  const app = await createVisitor(({ addTelegram }) => addTelegram("demo2fa"));
  expect(await getProvider(app)).toBe(TwoFaProviderKind.Telegram);
});
