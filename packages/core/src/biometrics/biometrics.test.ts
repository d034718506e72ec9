/*
 * Tests the biometric classes inside a whole app that `createTestRoot` sets up with a controllable
 * server and phone. The tests change the phone through `device`, make calls fail or send events
 * through `server`, and then compare the settings store, the state helper and the list of prompts
 * shown. Where a test restarts the app, it must continue with the new root, which has to find the
 * keys and settings again.
 */
import { type AccountSettings, CommonErrorCode } from "api";
import { FULFILLED } from "common";
import { expect, it, vi } from "vitest";
import { ASK_PIN, AUTHORIZED, WELCOME } from "../auth";
import { createTestRoot, MessageRewriter, type TestRoot } from "../testing";

const OFF = { hasSignInBiometrics: false, hasTwoFaBiometrics: false };

/**
 * Needs a signed-in `user`. The first call creates the key and the second one reuses it, so both
 * purposes end up registered for the same key.
 */
async function switchOn({ root, server }: TestRoot, user: string) {
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({ success: true });
  const { code } = server.code({ account: user });
  expect(await root.biometricSettingsManager.addTwoFaBiometrics(code)).toMatchObject({ success: true });
}

it("signs the user in and confirms operations with the same biometric key, even after a restart", async () => {
  const app = await createTestRoot();
  await app.signIn("demo2fa");
  // The phone has no keys yet, so the answer is "no" before the settings even matter.
  expect(await app.root.biometricStateHelper.canSignInWithBiometrics()).toBe(false);
  await switchOn(app, "demo2fa");

  // The new root starts without knowing about keys or settings. `_findKeys` and `_restore` have to
  // bring both back.
  const { root, device, until, tick } = await app.restart();
  await until(() => root.appStateHelper.isReadyToMakeRequests);
  expect(await root.biometricStateHelper.canSignInWithBiometrics()).toBe(true);
  expect(await root.biometricStateHelper.canPassTwoFaWithBiometrics()).toBe(true);
  const confirmation = await root.biometrics.getBiometricPayloadAndSign("accounts.totp.settings.set");
  // Checking whether biometrics can be used must not show a prompt, so the confirmation's prompt
  // is the only one.
  expect(device.biometrics.prompts).toEqual(["Confirm with biometrics"]);
  const proof = {
    biometry_signature: confirmation?.biometrySignature ?? "",
    payload: confirmation?.payload ?? "",
    server_signature: confirmation?.serverSignature ?? "",
  };
  expect(
    await root.tovrinWalletJsonRpcClient.call("accounts.totp.settings.set", {
      included: [],
      excluded: [],
      ...proof,
    }),
  ).toMatchObject({ success: true });

  const getToken = () => root.freshAccessTokenState.token;
  const token = getToken();
  await tick(1000);
  await root.biometrics.signInByBiometric();
  // `signInByBiometric` doesn't wait for the server, and the user was already `AUTHORIZED` before.
  // Only a different token shows that the refresh has finished.
  await until(() => root.authState.latest?.status === FULFILLED && getToken() !== token);
  expect(root.authState.latest?.result?.kind).toBe(AUTHORIZED);

  await root.authClient.signOut();
  // Signing out switches off the stored settings, but leaves the key on the phone.
  expect(root.biometricStore.getSettings()).toEqual(OFF);
  await expect(root.biometrics.signInByBiometric()).rejects.toThrow("not in PRE_AUTH or AUTHORIZED state");
  await root.authClient.preSignIn({ provider: "google", token: "demo2fa" });
  expect(root.authNavigationHelper.route?.kind).toBe(ASK_PIN);
  // The answer to the pre-sign-in contains the settings again. Together with the key that is still
  // on the phone, that is enough to offer biometrics on the PIN screen.
  expect(await root.biometricStateHelper.canSignInWithBiometrics()).toBe(true);
  device.biometrics.answer = "cancel";
  // Without a signature, nothing is sent to `authHelper`, so the user stays on the PIN screen and
  // can try again.
  await root.biometrics.signInByBiometric();
  expect(root.authNavigationHelper.route?.kind).toBe(ASK_PIN);
  device.biometrics.answer = "finger";
  await root.biometrics.signInByBiometric();
  await until(() => root.appStateHelper.isReadyToMakeRequests);
});

// In both cases neither the store nor the account mentions a registered key, so `_add` has nothing
// to delete before it creates the first one.
it.each([
  ["has reported that there are none", { sign_in: false, "2fa": false }],
  ["hasn't reported whether there are any", undefined],
])("turns on biometrics without deleting earlier keys if the server %s", async (_, biometry) => {
  const { root, server, signIn, tick } = await createTestRoot();
  await signIn("demo2fa");
  const settings = { ...server.account({ account: "demo2fa" }).settings, biometry } as AccountSettings;
  server.event({ account: "demo2fa", event: { type: "account_info", data: { settings } } });
  await tick(100);
  // A deletion would fail here and end `_add` before it creates a key. The success below therefore
  // proves that none was sent.
  server.failNext("accounts.biometrics.delete");
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({ success: true });
});

it("keeps biometrics on if a server event about the account doesn't contain the settings", async () => {
  const { root, server, network, signIn, tick } = await createTestRoot();
  // Removes the settings from account events on their way to the app. Messages in the other
  // direction pass unchanged.
  network.rewriter = Object.assign(new MessageRewriter(), {
    toSandbox: (text: string) => text,
    toApp(text: string) {
      const message = JSON.parse(text);
      if (message.params?.type === "account_info") {
        delete message.params.data.settings;
      }
      return JSON.stringify(message);
    },
  });
  await signIn("demo2fa");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  server.event({ account: "demo2fa", event: { type: "account_info", data: { name: "Ann" } } });
  await tick(100);
  // The new name proves that the event has been applied. Otherwise, the next check could pass just
  // because nothing had arrived yet.
  expect(root.accountStore.account?.name).toBe("Ann");
  expect(root.biometricStore.getSettings()).toEqual({ ...OFF, hasSignInBiometrics: true });
});

it("keeps biometric sign-ins working if turning on biometric confirmations fails", async () => {
  const { root, device, signIn } = await createTestRoot();
  await signIn("demo2fa");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  const publicKey = await device.biometrics.getPublicKey();
  // The code is wrong, so the server rejects the registration and `_applyAnswer` doesn't touch the
  // store.
  expect(await root.biometricSettingsManager.addTwoFaBiometrics("000000")).toMatchObject({
    left: { body: { code: CommonErrorCode.TwoFaIncorrect } },
  });
  // A different key would mean that `createKeys` had replaced the one that signing in depends on.
  expect(await device.biometrics.getPublicKey()).toBe(publicKey);
  expect(root.biometricStore.getSettings()).toEqual({ ...OFF, hasSignInBiometrics: true });
  await root.biometricSettingsManager.removeSignInBiometrics();
  expect(root.biometricStore.getSettings()).toEqual(OFF);
});

it("turns biometrics off when a fingerprint is added to the phone, until the user turns them on again", async () => {
  const app = await createTestRoot();
  const { root, device, server } = app;
  await app.signIn("demo2fa");
  await switchOn(app, "demo2fa");
  const confirm = () => root.biometrics.getBiometricPayloadAndSign("accounts.totp.settings.set");
  const prompt = { promptMessage: "Switch on", cancelButtonText: "Cancel" };

  device.biometrics.addFinger();
  // The trial signature fails, `_findKeys` then sets `localKeysExist` to `false`, and
  // `simplePrompt` falls back to `confirm`, which needs no keys.
  expect(await root.biometrics.simplePrompt(prompt)).toMatchObject({ right: true });
  // The app has noticed that the keys are gone, and has still asked the user only once.
  expect([root.biometrics.localKeysExist, device.biometrics.prompts]).toEqual([false, ["Switch on"]]);
  // The store still says that biometrics are on, so `_add` has to delete the old registrations
  // first. When that fails, it must stop without creating a key.
  server.failNext("accounts.biometrics.delete");
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({ success: false });
  expect(root.biometrics.localKeysExist).toBe(false);
  // This time the deletion succeeds and a key is created, but the server rejects the PIN.
  expect(await root.biometricSettingsManager.addSignInBiometrics("9999")).toMatchObject({ success: false });
  // There are keys again, but biometrics must stay off, because the server hasn't accepted the keys.
  expect([root.biometrics.localKeysExist, root.biometricStore.getSettings()]).toEqual([true, OFF]);
  // Reuses the key from the failed attempt. Only signing in is registered for it now.
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({ success: true });
  expect(root.biometricStore.getSettings()).toEqual({ ...OFF, hasSignInBiometrics: true });
  const { biometrySignature = "", payload = "", serverSignature = "" } = (await confirm()) ?? {};
  const settings = { included: [], excluded: [] };
  const proof = { biometry_signature: biometrySignature, payload, server_signature: serverSignature };
  // The phone can sign the payload, but the server must refuse it, because the new key was never
  // registered for confirmations. This would succeed if the old registration had carried over to
  // the new key.
  expect(
    await root.tovrinWalletJsonRpcClient.call("accounts.totp.settings.set", { ...settings, ...proof }),
  ).toMatchObject({ left: { body: { code: CommonErrorCode.TwoFaIncorrect } } });
});

it("keeps a user's biometric settings if another user of the phone fails to turn on biometrics", async () => {
  const app = await createTestRoot();
  const { root, signIn } = app;
  await signIn("demo2fa");
  await switchOn(app, "demo2fa");
  await root.authClient.signOut();
  await signIn("demo");
  // The same user and PIN work in a later test on a phone without keys. Here, `_add` reuses the
  // key that is registered for `demo2fa`, and must neither replace it nor delete its
  // registrations.
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({ success: false });
  await root.authClient.signOut();
  await signIn("demo2fa");
  await root.biometricSettingsManager.removeSignInBiometrics();
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  // The store takes over the server's answer as it is, so confirmations being on shows that the
  // first user's registration has survived.
  expect(root.biometricStore.getSettings()).toEqual({ hasSignInBiometrics: true, hasTwoFaBiometrics: true });
});

it.each([
  ["a sensor", { hasSensor: false }],
  ["an enrolled fingerprint", { hasFingerprint: false }],
])("doesn't offer biometrics on a phone without %s", async (_, phone) => {
  const app = await createTestRoot();
  await app.signIn("demo2fa");
  await switchOn(app, "demo2fa");
  // Changed only after biometrics have been turned on, so that keys and settings exist and the
  // phone's state alone decides the result.
  Object.assign(app.device.biometrics, phone);
  expect(await app.root.biometricStateHelper.canSignInWithBiometrics()).toBe(false);
  expect(await app.root.biometricStateHelper.canPassTwoFaWithBiometrics()).toBe(false);
});

it("doesn't ask for a fingerprint if the server hasn't signed the request", async () => {
  const app = await createTestRoot();
  const { root, device, network, signIn } = app;
  const confirm = () => root.biometrics.getBiometricPayloadAndSign("accounts.delete");
  expect(await confirm()).toBeUndefined();
  await signIn("demo2fa");
  await switchOn(app, "demo2fa");
  const announce = (params: object) =>
    network.deliver(JSON.stringify({ jsonrpc: "2.0", method: "init", params }));
  // An `init` message with a missing or empty key keeps the earlier key, so confirmations must go
  // on working.
  announce({});
  announce({ server_public_key: "" });
  expect(await confirm()).toBeDefined();
  device.biometrics.answer = "cancel";
  expect(await confirm()).toBeUndefined();
  // One accepted and one cancelled prompt. The count must stay at two below.
  expect(device.biometrics.prompts).toHaveLength(2);
  // The first key has the 32 bytes of an Ed25519 key but doesn't match the signature, the second
  // has only 5 bytes, and the third can't be decoded. `_isFromServer` has to return `false` for
  // each, whether the check fails or throws.
  for (const key of [btoa("x".repeat(32)), btoa("short"), "no base64"]) {
    announce({ server_public_key: key });
    expect(await confirm()).toBeUndefined();
  }
  expect(device.biometrics.prompts).toHaveLength(2);
});

it("doesn't ask for a fingerprint while the app is in the background, because Android would never answer", async () => {
  const app = await createTestRoot();
  const { root, device, leave, returnToApp } = app;
  const confirm = () => root.biometrics.getBiometricPayloadAndSign("accounts.delete");
  await app.signIn("demo2fa");
  await switchOn(app, "demo2fa");
  leave();
  expect([await confirm(), device.biometrics.prompts]).toEqual([undefined, []]);
  returnToApp();
  // Each prompt gets its own `AbortController`, so the attempt in the background doesn't affect
  // this one.
  expect(await confirm()).toBeDefined();
});

// The limit is `MAX_ANSWER_DELAY`, 1000 ms after the return. An answer after 500 ms is still in
// time, but after 1000 ms the timer has already aborted the wait.
it.each([
  ["accepts a fingerprint that arrives right after the user has returned to the app", 500, true],
  ["times out if no fingerprint arrives soon after the user has returned to the app", 1000, false],
])("%s", async (_, delay, isAccepted) => {
  const { root, device, signIn, tick, leave, returnToApp } = await createTestRoot();
  await signIn("demo2fa");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  let answer = (_signature: string) => {};
  // The promise stays open until the test calls `answer`, like a prompt that the user hasn't
  // reacted to yet.
  vi.spyOn(device.biometrics, "sign").mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const signature = root.biometrics.createSignature({
    promptMessage: "",
    cancelButtonText: "",
    payload: "text",
  });
  // The prompt is already open at this point, so leaving doesn't cancel it. Only the return starts
  // the timer.
  leave();
  returnToApp();
  await tick(delay);
  answer("late");
  expect(await signature).toMatchObject({ success: isAccepted });
});

it("keeps biometric settings that have changed while the stored ones were still being read", async () => {
  const { root, device, signIn, restart } = await createTestRoot();
  await signIn("demo");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  expect(JSON.parse(device.secrets.texts.get("biometricSettings") ?? "")).toEqual({
    ...OFF,
    hasSignInBiometrics: true,
  });

  const next = await restart();
  // Runs before the stored settings have been read. They say that sign-ins are on, and so does the
  // account, so sign-ins would be on at the end if the stored settings won.
  next.root.biometricStore.setSettings({ hasSignInBiometrics: false, hasTwoFaBiometrics: true });
  await next.until(() => next.root.appStateHelper.isReadyToMakeRequests);
  // Biometric sign-ins stay off, because the app ignores the older, stored settings. Biometric confirmations are off
  // again, because they are off in the account.
  expect(next.root.biometricStore.getSettings()).toEqual(OFF);
});

it.each([
  ["keeps biometrics on after a restart", { hasSignInBiometrics: true, hasTwoFaBiometrics: false }, () => {}],
  [
    "turns biometrics off for a signed-out user",
    OFF,
    (secrets: Map<string, string>) => secrets.delete("auth2"),
  ],
])("%s, even if the device's storage is slow", async (_case, expected, change) => {
  const { root, device, signIn, restart } = await createTestRoot();
  await signIn("demo");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  const { secrets } = device;
  change(secrets.texts);
  const read = secrets.get.bind(secrets);
  let answer = () => {};
  // Holds back only the biometric settings. Everything else is read normally, so the app can
  // finish starting first.
  secrets.get = async (key) => {
    const text = await read(key);
    return key === "biometricSettings" ? new Promise((resolve) => (answer = () => resolve(text))) : text;
  };

  const next = await restart();
  const { appStateHelper, authNavigationHelper, biometricStore } = next.root;
  // By now the app knows whether the user is signed in, while the stored settings are still
  // missing. `_followAccount` must not save "off" in this gap.
  await next.until(
    () => appStateHelper.isReadyToMakeRequests || authNavigationHelper.route?.kind === WELCOME,
  );
  // For the signed-in user, `_restore` now applies the stored settings. For the signed-out user,
  // they arrive too late, because "off" has already been set.
  answer();
  await next.tick(1);
  expect(biometricStore.getSettings()).toEqual(expected);
});
