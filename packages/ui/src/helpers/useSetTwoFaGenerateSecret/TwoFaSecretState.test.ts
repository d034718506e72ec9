/*
 * Drives the state object without rendering a screen. `openScreen` builds it on a test root with
 * mocked callbacks and subscribes at once, so its reactions are already running when a test gets
 * it. The tests then wait for the secret or the lookup to arrive, or step the clock to check the
 * delayed opening.
 */
import { type ErrorObject, error, provideDeviceFeatures, UNKNOWN_ERROR } from "common";
import { createTestRoot } from "core/testing";
import { expect, it, onTestFinished, vi } from "vitest";
import { TwoFaSecretState } from "./TwoFaSecretState";

async function openScreen({ stored, initial }: { stored?: string; initial?: string } = {}) {
  const test = await createTestRoot();
  if (stored !== undefined) {
    // Sign in first. Without a signed-in user, the app deletes the stored secret when it starts.
    await test.signIn("demo");
    // Has to be in place before `subscribe` below, which reads the store right away.
    await test.root.jsonSecureKeyValueStore.set("twoFaSecret", stored);
  }
  const setError = vi.fn<(error: ErrorObject) => void>();
  const onSecretGenerated = vi.fn<(secret: string) => void>();
  // The screen counts as focused all the time, so only the secret and the app window can trigger
  // the reactions.
  const state = new TwoFaSecretState(
    test.root,
    { getIsFocused: () => true, setError, onSecretGenerated },
    initial,
  );
  // Subscribes now and disposes of the reactions when the test ends.
  onTestFinished(state.subscribe());
  return { ...test, state, setError, onSecretGenerated };
}

it("creates a secret if none is stored", async () => {
  const { state, onSecretGenerated, until } = await openScreen();
  await until(() => state.getSecret() !== undefined);
  // Exactly one call is expected, with the same secret that the getter returns.
  expect(onSecretGenerated.mock.calls).toEqual([[state.getSecret()]]);
});

// A secret given by the caller wins over the stored one, because the store is read only while no
// secret is set.
it.each([
  [{ stored: "STORED" }, "STORED"],
  [{ stored: "STORED", initial: "GIVEN" }, "GIVEN"],
])("uses an existing secret instead of creating one: %j", async (options, secret) => {
  const { state, onSecretGenerated, until } = await openScreen(options);
  await until(() => state.getSecret() !== undefined);
  expect(state.getSecret()).toBe(secret);
  expect(onSecretGenerated).not.toHaveBeenCalled();
});

it("detects an authenticator app that the user has installed after opening the screen", async () => {
  const { state, device, signIn, leave, returnToApp, until } = await openScreen({ initial: "ABC" });
  // Undefined means that no lookup has answered yet, which differs from false.
  expect(state.getHasAuthenticator()).toBeUndefined();
  await until(() => state.getHasAuthenticator() === false);
  // The link's label takes its account name from the signed-in user.
  await signIn("demo");
  expect(state.getOtpAuthUri()).toMatch(/^otpauth:\/\/totp\/TovrinWallet:[^?]*demo.*[?&]secret=ABC&/);
  leave();
  // Added while the app is in the background, so that only the lookup on return can find it.
  device.linksOfOtherApps.add("otpauth:");
  returnToApp();
  await until(() => state.getHasAuthenticator() === true);
});

it("copies the secret, then opens the authenticator app or, if that fails, its store page", async () => {
  const { root, state, device, tick } = await openScreen({ initial: "ABC" });
  const write = vi.fn(async () => true);
  provideDeviceFeatures({ clipboard: { read: async () => "", write } });
  void state.onDirectlyOpenAuthenticator();
  await tick(1000);
  // The second press, at 1000 ms, copies again but starts no second wait. Nothing is open at 2999
  // ms. By 7999 ms a second wait would have ended too, yet just one link was opened.
  void state.onDirectlyOpenAuthenticator();
  await tick(1999);
  expect(write).toHaveBeenCalledWith("ABC", { sensitive: true });
  expect(root.flashMessage.getMessages()).toHaveLength(2);
  expect(device.openedUrls).toEqual([]);
  await tick(5000);
  expect(device.openedUrls).toEqual(["googleauthenticator://"]);

  const open = vi.spyOn(root.externalLocation, "open");
  open.mockResolvedValueOnce(error({ kind: UNKNOWN_ERROR }));
  root.flashMessage.getMessages()[0]?.onPress?.();
  await tick(0);
  expect(device.openedUrls.at(-1)).toBe("market://details?id=com.google.android.apps.authenticator2");
});

it("doesn't reveal the secret in the error message if no app can open the setup link", async () => {
  const { root, state, setError } = await openScreen({ initial: "ABC" });
  // The description repeats the link, including the secret, so passing this error on unchanged
  // would fail the last check.
  const refuse = async (link: string) => error({ kind: UNKNOWN_ERROR, description: `Can't open ${link}` });
  vi.spyOn(root.externalLocation, "open").mockImplementation(refuse);
  await state.onOpenAuthenticator();
  expect(setError).toHaveBeenCalledOnce();
  expect(JSON.stringify(setError.mock.calls)).not.toContain("ABC");
});
