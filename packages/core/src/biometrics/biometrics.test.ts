import { CommonErrorCode } from "api";
import { FULFILLED } from "common";
import { expect, it, vi } from "vitest";
import { ASK_PIN, AUTHORIZED, WELCOME } from "../auth";
import { createTestRoot, type TestRoot } from "../testing";

const OFF = { hasSignInBiometrics: false, hasTwoFaBiometrics: false };

async function switchOn({ root, server }: TestRoot, user: string, pin = "1234") {
  expect(await root.biometricSettingsManager.addSignInBiometrics(pin)).toMatchObject({ success: true });
  const { code } = server.code({ account: user });
  expect(await root.biometricSettingsManager.addTwoFaBiometrics(code)).toMatchObject({ success: true });
}

it("signs in and confirms with one key, after a restart too", async () => {
  const app = await createTestRoot();
  await app.signIn("demo2fa");
  expect(await app.root.biometricStateHelper.canSignInWithBiometrics()).toBe(false);
  await switchOn(app, "demo2fa");

  const { root, device, until, tick } = await app.restart();
  await until(() => root.appStateHelper.isReadyToMakeRequests);
  expect(await root.biometricStateHelper.canSignInWithBiometrics()).toBe(true);
  expect(await root.biometricStateHelper.canPassTwoFaWithBiometrics()).toBe(true);
  const confirmation = await root.biometrics.getBiometricPayloadAndSign("accounts.totp.settings.set");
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
  await until(() => root.authState.latest?.status === FULFILLED && getToken() !== token);
  expect(root.authState.latest?.result?.kind).toBe(AUTHORIZED);

  await root.authClient.signOut();
  expect(root.biometricStore.getSettings()).toEqual(OFF);
  await expect(root.biometrics.signInByBiometric()).rejects.toThrow("not in PRE_AUTH or AUTHORIZED state");
  await root.authClient.preSignIn({ provider: "google", token: "demo2fa" });
  expect(root.authNavigationHelper.route?.kind).toBe(ASK_PIN);
  expect(await root.biometricStateHelper.canSignInWithBiometrics()).toBe(true);
  device.biometrics.answer = "cancel";
  await root.biometrics.signInByBiometric();
  expect(root.authNavigationHelper.route?.kind).toBe(ASK_PIN);
  device.biometrics.answer = "finger";
  await root.biometrics.signInByBiometric();
  await until(() => root.appStateHelper.isReadyToMakeRequests);
});

it("keeps the key that is in use when the server refuses a second use", async () => {
  const { root, device, signIn } = await createTestRoot();
  await signIn("demo2fa");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  const publicKey = await device.biometrics.getPublicKey();
  expect(await root.biometricSettingsManager.addTwoFaBiometrics("000000")).toMatchObject({
    left: { body: { code: CommonErrorCode.TwoFaIncorrect } },
  });
  expect(await device.biometrics.getPublicKey()).toBe(publicKey);
  expect(root.biometricStore.getSettings()).toEqual({ ...OFF, hasSignInBiometrics: true });
  await root.biometricSettingsManager.removeSignInBiometrics();
  expect(root.biometricStore.getSettings()).toEqual(OFF);
});

it("lets a finger that was added since do nothing but what is proved for it", async () => {
  const app = await createTestRoot();
  const { root, device, server } = app;
  await app.signIn("demo2fa");
  await switchOn(app, "demo2fa");
  const confirm = () => root.biometrics.getBiometricPayloadAndSign("accounts.totp.settings.set");
  const prompt = { promptMessage: "Switch on", cancelButtonText: "Cancel" };

  device.biometrics.addFinger();
  expect(await root.biometrics.simplePrompt(prompt)).toMatchObject({ right: true });
  // The question has found out, and nobody was asked twice.
  expect([root.biometrics.localKeysExist, device.biometrics.prompts]).toEqual([false, ["Switch on"]]);
  server.failNext("accounts.biometrics.delete");
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({ success: false });
  expect(root.biometrics.localKeysExist).toBe(false);
  expect(await root.biometricSettingsManager.addSignInBiometrics("9999")).toMatchObject({ success: false });
  // There are keys again, and no switch may say that they are good for anything.
  expect([root.biometrics.localKeysExist, root.biometricStore.getSettings()]).toEqual([true, OFF]);
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({ success: true });
  expect(root.biometricStore.getSettings()).toEqual({ ...OFF, hasSignInBiometrics: true });
  const { biometrySignature = "", payload = "", serverSignature = "" } = (await confirm()) ?? {};
  const settings = { included: [], excluded: [] };
  const proof = { biometry_signature: biometrySignature, payload, server_signature: serverSignature };
  expect(
    await root.tovrinWalletJsonRpcClient.call("accounts.totp.settings.set", { ...settings, ...proof }),
  ).toMatchObject({ left: { body: { code: CommonErrorCode.TwoFaIncorrect } } });
});

it("lets no keys that another user has made take over what the owner had confirmed", async () => {
  const app = await createTestRoot();
  const { root, device, signIn } = app;
  await signIn("demo2fa");
  await switchOn(app, "demo2fa");
  device.biometrics.addFinger();
  await root.biometrics.simplePrompt({ promptMessage: "", cancelButtonText: "" });
  await root.authClient.signOut();
  await signIn("demo");
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({
    left: { body: { code: CommonErrorCode.BiometryAlreadySet } },
  });
  await root.authClient.signOut();
  await signIn("demo2fa");
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({ success: true });
  expect(root.biometricStore.getSettings()).toEqual({ ...OFF, hasSignInBiometrics: true });
  // From now on they are his.
  await switchOn(app, "demo2fa");
  expect(root.biometricStore.getSettings()).toEqual({ hasSignInBiometrics: true, hasTwoFaBiometrics: true });
});

it("keeps all that a user has switched on when another one was refused", async () => {
  const app = await createTestRoot();
  const { root, signIn } = app;
  await signIn("demo2fa");
  await switchOn(app, "demo2fa");
  await root.authClient.signOut();
  await signIn("demo");
  expect(await root.biometricSettingsManager.addSignInBiometrics("1234")).toMatchObject({ success: false });
  await root.authClient.signOut();
  await signIn("demo2fa");
  await root.biometricSettingsManager.removeSignInBiometrics();
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  expect(root.biometricStore.getSettings()).toEqual({ hasSignInBiometrics: true, hasTwoFaBiometrics: true });
});

it.each([
  ["no sensor", { hasSensor: false }],
  ["no finger on record", { hasFingerprint: false }],
])("offers nothing on a phone with %s", async (_, phone) => {
  const app = await createTestRoot();
  await app.signIn("demo2fa");
  await switchOn(app, "demo2fa");
  Object.assign(app.device.biometrics, phone);
  expect(await app.root.biometricStateHelper.canSignInWithBiometrics()).toBe(false);
  expect(await app.root.biometricStateHelper.canPassTwoFaWithBiometrics()).toBe(false);
});

it("lets only the server have something signed", async () => {
  const app = await createTestRoot();
  const { root, device, network, signIn } = app;
  const confirm = () => root.biometrics.getBiometricPayloadAndSign("accounts.delete");
  expect(await confirm()).toBeUndefined();
  await signIn("demo2fa");
  await switchOn(app, "demo2fa");
  const announce = (params: object) =>
    network.deliver(JSON.stringify({ jsonrpc: "2.0", method: "init", params }));
  announce({});
  announce({ server_public_key: "" });
  expect(await confirm()).toBeDefined();
  device.biometrics.answer = "cancel";
  expect(await confirm()).toBeUndefined();
  expect(device.biometrics.prompts).toHaveLength(2);
  for (const key of [btoa("x".repeat(32)), btoa("short"), "no base64"]) {
    announce({ server_public_key: key });
    expect(await confirm()).toBeUndefined();
  }
  expect(device.biometrics.prompts).toHaveLength(2);
});

it("asks nobody who is in another app: Android would never answer", async () => {
  const app = await createTestRoot();
  const { root, device, leave, returnToApp } = app;
  const confirm = () => root.biometrics.getBiometricPayloadAndSign("accounts.delete");
  await app.signIn("demo2fa");
  await switchOn(app, "demo2fa");
  leave();
  expect([await confirm(), device.biometrics.prompts]).toEqual([undefined, []]);
  returnToApp();
  expect(await confirm()).toBeDefined();
});

it.each([
  ["that comes just after the app is back: some phones cover it with the question", 500, true],
  ["no more from who has left with a question open", 1000, false],
])("takes an answer %s", async (_, delay, isTaken) => {
  const { root, device, signIn, tick, leave, returnToApp } = await createTestRoot();
  await signIn("demo2fa");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  let answer = (_signature: string) => {};
  vi.spyOn(device.biometrics, "sign").mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const signature = root.biometrics.createSignature({
    promptMessage: "",
    cancelButtonText: "",
    payload: "text",
  });
  leave();
  returnToApp();
  await tick(delay);
  answer("late");
  expect(await signature).toMatchObject({ success: isTaken });
});

it("believes the latest word on what is switched on, not the one from storage", async () => {
  const { root, device, signIn, restart } = await createTestRoot();
  await signIn("demo");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  expect(JSON.parse(device.secrets.texts.get("biometricSettings") ?? "")).toEqual({
    ...OFF,
    hasSignInBiometrics: true,
  });

  const next = await restart();
  next.root.biometricStore.setSettings({ hasSignInBiometrics: false, hasTwoFaBiometrics: true });
  await next.until(() => next.root.appStateHelper.isReadyToMakeRequests);
  // The first was switched off while the storage was read, the second is not known to the server.
  expect(next.root.biometricStore.getSettings()).toEqual(OFF);
});

it.each([
  ["keeps what is switched on", { hasSignInBiometrics: true, hasTwoFaBiometrics: false }, () => {}],
  ["offers nothing of a user who is gone", OFF, (secrets: Map<string, string>) => secrets.delete("auth2")],
])("%s, however slow the storage is", async (_case, expected, change) => {
  const { root, device, signIn, restart } = await createTestRoot();
  await signIn("demo");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  const { secrets } = device;
  change(secrets.texts);
  const read = secrets.get.bind(secrets);
  let answer = () => {};
  secrets.get = async (key) => {
    const text = await read(key);
    return key === "biometricSettings" ? new Promise((resolve) => (answer = () => resolve(text))) : text;
  };

  const next = await restart();
  const { appStateHelper, authNavigationHelper, biometricStore } = next.root;
  await next.until(
    () => appStateHelper.isReadyToMakeRequests || authNavigationHelper.route?.kind === WELCOME,
  );
  answer();
  await next.tick(1);
  expect(biometricStore.getSettings()).toEqual(expected);
});
