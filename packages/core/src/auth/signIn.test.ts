/*
 * Runs the sign-in from the welcome screen to the open wallets, and the ways in which it can stop
 * or end, against a sandbox server with a controllable clock. `authClient` performs the steps,
 * `authNavigationHelper` shows which screen results, and the record "auth2" in the device's
 * secrets shows what a restart will find. The usual order is `preSignIn`, `touch` for new users, a
 * PIN or a biometric signature, and a one-time code if the account requires it. After a failed
 * step, `reset` goes back to what the device has stored. `restart` continues with the same device,
 * as if the app had been closed and opened.
 */
import { CommonErrorCode } from "api";
import { BUSY_ERROR, KEY_VALUE_STORE_DELETE_ERROR, KEY_VALUE_STORE_GET_ERROR, success, unwrap } from "common";
import { reaction } from "mobx";
import { expect, it } from "vitest";
import { createTestRoot, type TestRoot } from "../testing";
import {
  ASK_NEW_PIN,
  ASK_OTP,
  ASK_PIN,
  AUTHORIZED,
  BiometricAuthKind,
  CONGRATULATE,
  type DirectCredentials,
  INITIALIZE,
  LOG_IN,
  LOG_OUT,
  NO_LOCAL_RECORD,
  SHOW_AUTH_ERROR,
  SHOW_PENDING_AUTH,
  SHOW_PENDING_CONNECTION,
  SWITCH,
  TOKEN_EXPIRED_ERROR,
  UNAUTHORIZED,
  WELCOME,
} from ".";

const MINUTE = 60_000;
const google = (token: string) => ({ provider: "google", token }) as const;

/**
 * Reads the stored text directly, without the app's own storage code. The result is `null` if
 * there is no record.
 */
function readRecord({ device }: TestRoot): unknown {
  return JSON.parse(device.secrets.texts.get("auth2") ?? "null");
}

it("takes a new user from the welcome screen to their wallets", async () => {
  const { root, signIn } = await createTestRoot();
  // The first screen is added by hand, because a reaction doesn't run for the value it starts
  // with.
  const routes = [root.authNavigationHelper.route?.kind];
  reaction(
    () => root.authNavigationHelper.route?.kind,
    (kind) => routes.push(kind),
  );
  await signIn("a new user");
  // The pending screen can appear between any two steps, so it is left out. The final `undefined`
  // means that no screen covers the app any more.
  expect(routes.filter((kind) => kind !== SHOW_PENDING_AUTH)).toEqual([
    WELCOME,
    CONGRATULATE,
    ASK_NEW_PIN,
    SHOW_PENDING_CONNECTION,
    undefined,
  ]);
});

it("keeps the credentials on the device until they expire or the user signs out", async () => {
  // With 40 minutes for the refresh token, a wait of 31 minutes ends only the access token, and a
  // wait of 41 minutes ends the whole session.
  const first = await createTestRoot({ numbers: { refreshTokenLife: 40 * MINUTE } });
  const { authClient } = first.root;
  await first.tick(0);
  await authClient.preSignIn(google("a new user"));
  expect(readRecord(first)).toMatchObject({
    isPreAuth: true,
    isNew: true,
    isFirstSignIn: true,
    hasPin: false,
  });
  // Only `isNew` changes here. `isFirstSignIn` stays `true`, so the app still knows that this
  // sign-in has created the account.
  await authClient.touch();
  expect(readRecord(first)).toMatchObject({ isPreAuth: true, isNew: false, isFirstSignIn: true });
  expect(first.device.preferences.texts.get("tutorialVisited")).toBe("false");
  expect(first.device.secrets.texts.get("hasRemoteChannel")).toBe("false");
  await authClient.signInBySetPin("1234");
  const record = readRecord(first);
  // Describes the full record, so the test fails if a value from the earlier steps, such as the
  // multi-factor token, is left in it.
  expect(record).toEqual({
    isPreAuth: false,
    isDirect: true,
    accessToken: expect.any(String),
    refreshToken: expect.any(String),
    clockDistance: expect.any(Number),
  });

  const second = await first.restart();
  await second.connect();
  // The tokens are still valid, so a restart must neither replace nor rewrite them.
  expect(readRecord(second)).toEqual(record);

  // About 9 of the 40 minutes are left for the refresh token, so the next start asks for the PIN
  // instead of a new sign-in.
  await second.tick(31 * MINUTE);
  const third = await second.restart();
  await third.tick(0);
  expect(third.root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
  await third.root.authClient.signInByPin("1234");
  await third.connect();
  // The PIN has brought new tokens, so the 40 minutes start again from here.
  expect(readRecord(third)).not.toEqual(record);

  await third.tick(41 * MINUTE);
  const fourth = await third.restart();
  await fourth.tick(0);
  expect(fourth.root.authNavigationHelper.route).toEqual({ kind: WELCOME });
  // Nobody has signed out, so the log is the only place that explains why the user is back on the
  // welcome screen.
  expect(fourth.root.signOutReasonLog.records[0]?.content.body).toMatch(/expired/);

  await fourth.signIn("a new user");
  await fourth.root.authClient.signOut({ reason: "Test" });
  expect(readRecord(fourth)).toBeNull();
  expect(fourth.server.calls().at(-1)?.name).toBe("sessions.delete");
  expect(fourth.device.reports).toEqual(["Deleting session, Test"]);
  expect(fourth.root.authNavigationHelper.route).toEqual({ kind: WELCOME });
});

it.each([
  ["fast", 40 * MINUTE],
  ["slow", -40 * MINUTE],
])("signs the user in and keeps them signed in, even if the device's clock is %s", async (_, clockError) => {
  // The clock is wrong by more than the access token's life. Without a correction, a fast clock
  // would make a new token look expired. A slow one would show 9 minutes before the token's issue
  // after the wait of 31 minutes, so the expired token would still look valid.
  const first = await createTestRoot({ clockError });
  await first.signIn("demo");
  const second = await first.restart();
  await second.connect();
  await second.root.twoFaSettingsState.update("123456", [], []);
  expect(second.server.calls().at(-1)?.params).toMatchObject({ utc_2fa: new Date().toISOString() });
  await second.tick(31 * MINUTE);
  const third = await second.restart();
  await third.tick(0);
  expect(third.root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
});

it("reads the server's time from each new access token, even if the refresh token stays the same", async () => {
  const app = await createTestRoot();
  await app.signIn("demo");
  const { refreshToken } = readRecord(app) as DirectCredentials;
  const { authClient, oAuth2RestClientHelper } = app.root;
  const refresh = oAuth2RestClientHelper.refresh.bind(oAuth2RestClientHelper);
  // Answers with a new access token but the old refresh token. The original method is bound above,
  // because it is called on its own here.
  oAuth2RestClientHelper.refresh = async (body) =>
    success({ ...(await unwrap(refresh(body))), refreshToken });
  await app.tick(31 * MINUTE);
  await authClient.signInByPin("1234");
  // The old refresh token was issued 31 minutes ago, so a distance taken from it would be far more
  // than a second.
  expect(Math.abs(authClient.clockDistance)).toBeLessThan(1000);
});

it("reports when a user signs in, signs out or is replaced by another user", async () => {
  const first = await createTestRoot();
  const events: unknown[] = [];
  const listen = ({ root }: TestRoot) =>
    root.accountIdStore.events.domain.listen(({ theme, args }) => events.push([theme, ...args]));
  // Listens before the first sign-in, so that the `INITIALIZE` event is recorded too.
  listen(first);
  await first.signIn("empty");
  await first.signIn("demo");
  await first.root.authClient.signOut({ local: true });
  // The sign-in isn't complete yet, but the device already stores data of this user that has to be cleared.
  await first.root.authClient.preSignIn(google("empty"));
  await first.root.authClient.signOut({ local: true });
  // `splice(0)` also empties the list. Without a user, `INITIALIZE` has an explicit `undefined`
  // and `LOG_OUT` has no argument, so `args.at(0)` is `undefined` for both. The second `LOG_OUT`
  // has no `LOG_IN` before it, because that sign-in was never completed.
  expect(events.splice(0)).toEqual([
    [INITIALIZE, undefined],
    [LOG_IN, "empty"],
    [SWITCH, "demo"],
    [LOG_OUT],
    [LOG_OUT],
  ]);

  await first.signIn("demo");
  events.length = 0;
  const second = await first.restart();
  listen(second);
  await second.connect();
  // A user who is already known at the start is reported by `INITIALIZE` alone, so listeners can't
  // rely on `LOG_IN` to learn the id.
  expect(events).toEqual([[INITIALIZE, "demo"]]);
});

it("lets the user retry after a wrong PIN until the sign-in has expired", async () => {
  const { root, tick } = await createTestRoot();
  await tick(0);
  await root.authClient.preSignIn(google("demo"));
  await root.authClient.signInByPin("0000");
  expect(root.authNavigationHelper.route).toEqual({ kind: ASK_PIN });
  await root.authClient.reset();
  // The wait outlasts the token of the unfinished sign-in. The expiry gets a screen of its own,
  // and only the next `reset` leads back to the welcome screen.
  await tick(16 * MINUTE);
  expect(root.authNavigationHelper.route).toEqual({ kind: TOKEN_EXPIRED_ERROR });
  await root.authClient.reset();
  expect(root.authNavigationHelper.route).toEqual({ kind: WELCOME });
});

it("keeps asking for the PIN after the server has rejected the session, even if the connection is lost", async () => {
  const { root, server, network, signIn, tick } = await createTestRoot();
  const getScreen = () => root.authNavigationHelper.route?.kind;
  await signIn("demo");
  // Has to come before the cut, because the app authorizes again as soon as it has reconnected.
  server.failNext("accounts.auth", CommonErrorCode.TokenExpired);
  network.cut();
  await tick(3000);
  expect(getScreen()).toBe(ASK_PIN);
  // This time the authorization stays unanswered, and then the network goes away. Neither the
  // pending attempt nor the lost connection may replace the PIN screen.
  server.ignoreNext("accounts.auth");
  network.cut();
  await tick(1000);
  network.disconnect();
  await tick(1000);
  expect(getScreen()).toBe(ASK_PIN);
  // The network is still disconnected, so this fails before the server can judge the PIN. That is
  // why an error is shown here, while a wrong PIN would keep the PIN screen.
  await root.authClient.signInByPin("0000");
  expect(getScreen()).toBe(SHOW_AUTH_ERROR);
  await root.authClient.reset();
  await tick(1000);
  expect(getScreen()).toBe(ASK_PIN);
});

it("keeps a new user's first PIN, even if the server's confirmation never arrived", async () => {
  const { root, server, tick, until } = await createTestRoot();
  const { authClient, authNavigationHelper } = root;
  await tick(0);
  await authClient.preSignIn(google("a new user"));
  await authClient.touch();
  // The delay is much longer than the two minutes that pass below, so the app gives up on the
  // answer although the server has stored the PIN.
  server.fault({ target: "api/v1/auth/set_pin", kind: "delay", ms: 60 * MINUTE });
  const lost = authClient.signInBySetPin("2580");
  await tick(2 * MINUTE);
  expect(await lost).toMatchObject({ success: false });
  await authClient.reset();
  expect(authNavigationHelper.route).toEqual({ kind: ASK_NEW_PIN });
  // The server already has a PIN and doesn't accept a second one. The app then has to ask for the
  // existing PIN, and "2580" is the one that works.
  await authClient.signInBySetPin("1111");
  expect(authNavigationHelper.route).toEqual({ kind: ASK_PIN });
  await authClient.signInByPin("2580");
  await until(() => root.appStateHelper.isReadyToMakeRequests);
});

it("asks for a one-time code if the user's sign-in requires one", async () => {
  const { root, server, signIn, until } = await createTestRoot();
  await signIn("demo2fa");
  const { code } = server.code({ account: "demo2fa" });
  // With "login" in the list, the next sign-in needs a one-time code after the PIN.
  await unwrap(root.twoFaSettingsState.update(code, [], ["login"]));
  await root.authClient.signOut();

  await root.authClient.preSignIn(google("demo2fa"));
  await root.authClient.signInByPin("1234");
  expect(root.authNavigationHelper.route).toEqual({ kind: ASK_OTP });
  await root.authClient.signInByOtp({ code });
  await until(() => root.authNavigationHelper.route === undefined);
});

it("accepts a biometric signature instead of the PIN", async () => {
  const { root, server, tick } = await createTestRoot();
  await tick(0);
  const device_id = await unwrap(root.deviceIdentification.getDeviceId());
  // Register an invalid public key, because the sandbox then accepts any signature.
  server.biometrics({ account: "demo", device_id, public_key: "key", uses: ["sign_in"] });
  const state = await unwrap(root.authClient.preSignIn(google("demo")));
  const token = state.credentials?.multiFactorToken ?? "";
  // A signature for signing in goes with the multi-factor token from the first step. The one for
  // refreshing below goes with the refresh token instead.
  const signedIn = await unwrap(
    root.authClient.signInByBiometrics({ kind: BiometricAuthKind.SignIn, token, signature: "signature" }),
  );
  expect(signedIn.kind).toBe(AUTHORIZED);
  const { refreshToken } = signedIn.kind === AUTHORIZED ? signedIn.credentials : { refreshToken: "" };
  const refreshed = await root.authClient.signInByBiometrics({
    kind: BiometricAuthKind.Refresh,
    token: refreshToken,
    signature: "signature",
  });
  expect(refreshed).toMatchObject({ right: { kind: AUTHORIZED } });
});

it("rejects sign-in steps that overlap or come in the wrong order", async () => {
  const { root, tick } = await createTestRoot();
  const { authClient } = root;
  await tick(0);
  const requests: unknown[] = [];
  authClient.requests.domain.listen(({ theme }) => requests.push(theme));
  // Isn't awaited, so the next step overlaps with it. That step must fail at once and without a
  // request, which the count of one confirms.
  const running = authClient.preSignIn(google("demo"));
  expect(await authClient.signInByPin("1234")).toEqual({ success: false, left: { kind: BUSY_ERROR } });
  expect(requests).toHaveLength(1);
  await running;

  expect(await authClient.signInByOtp({ code: "123456" })).toMatchObject({
    left: { description: "Cannot sign in by OTP without multifactor token" },
  });
  await authClient.signOut({ local: true });
  const signedOut = { kind: UNAUTHORIZED, reason: NO_LOCAL_RECORD };
  // Without any credentials, this step succeeds and returns the signed-out state. The other steps
  // below return an error in the same situation.
  expect(await authClient.signInByOtp({ code: "123456" })).toEqual(success(signedOut));
  expect(await authClient.signInByPin("1234")).toMatchObject({ left: { description: "Cannot sign in" } });
  expect(await authClient.signInBySetPin("1234")).toMatchObject({
    left: { description: "Cannot get pre auth response" },
  });
  expect(await authClient.touch()).toMatchObject({
    left: { description: "state can be touched only when PRE_AUTH" },
  });
});

it("reports an error if the device can't read or delete the credentials", async () => {
  const { root, device, signIn } = await createTestRoot();
  await signIn("empty");
  device.secrets.failure = { kind: KEY_VALUE_STORE_DELETE_ERROR };
  // The caller has to learn that the credentials may still be on the device, so the failure is
  // returned.
  expect(await root.authClient.signOut()).toMatchObject({ left: { kind: KEY_VALUE_STORE_DELETE_ERROR } });
  device.secrets.failure = { kind: KEY_VALUE_STORE_GET_ERROR };
  await root.authClient.reset();
  expect(root.authNavigationHelper.route?.kind).toBe(SHOW_AUTH_ERROR);
  device.secrets.failure = undefined;
  // This is valid JSON, but the tokens are missing. Such a record has to end in an error, not in a
  // signed-in state.
  device.secrets.texts.set("auth2", '{"isDirect": true}');
  await root.authClient.reset();
  expect(root.authNavigationHelper.route?.kind).toBe(SHOW_AUTH_ERROR);
});

it("signs the user out even if they close the app before the server has answered", async () => {
  const { root, server, signIn, tick, restart } = await createTestRoot();
  await signIn("empty");
  server.ignoreNext("sessions.delete");
  // Isn't awaited, because the server never answers. The credentials have to be gone from the
  // device by then, or the next start would find them and sign the user in again.
  void root.authClient.signOut();
  await tick(0);
  const next = await restart();
  await next.tick(0);
  expect(next.root.authNavigationHelper.route?.kind).toBe(WELCOME);
});

it("hides the splash screen after two seconds, even if the app is still connecting", async () => {
  const { signIn, restart } = await createTestRoot();
  await signIn("empty");
  const { root, network, tick } = await restart();
  // Without a network the app can't finish connecting, so only the time limit can hide the splash
  // screen. The checks at 1900 and 2000 milliseconds enclose that limit.
  network.disconnect();
  await tick(1900);
  expect(root.appStateHelper.isReadyToHideSplashScreen).toBe(false);
  await tick(100);
  expect([root.appStateHelper.isReadyToHideSplashScreen, root.authNavigationHelper.route?.kind]).toEqual([
    true,
    SHOW_PENDING_CONNECTION,
  ]);
});
