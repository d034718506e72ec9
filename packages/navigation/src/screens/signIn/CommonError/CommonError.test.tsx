/*
 * Runs the sign-in navigation on a test root whose server, network, clock and stored secrets can
 * be made to fail, then checks the text on the screen and where its buttons lead. Most tests arm a
 * failure, start or continue a sign-in, let the app settle and read the page. The route from the
 * auth stack shows where the user ends up. Failures have to be armed after the steps that should
 * still succeed, because they hit the next matching call.
 */
import { CommonErrorCode, RestErrorCode } from "api";
import { toISODateString, unwrap } from "common";
import { SHOW_PENDING_CONNECTION, urlLinks } from "core";
import { createTestRoot, type TestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { AuthNavigationRoot } from "../../../auth";
import { renderApp } from "../../../testing/renderApp";

/**
 * The route that getScreen() gives once the user has got past the sign-in screens.
 */
const INSIDE = undefined;

function render(app: TestRoot) {
  const rendered = renderApp(app.root, <AuthNavigationRoot />);
  // Moves the test app's time on inside act, so that React has applied the resulting updates
  // before a test reads the page.
  const settle = () => act(() => app.tick(1000));
  return {
    ...rendered,
    settle,
    getScreen: () => app.root.authStackNavigation.getAuthStackRoute(),
    // Replaces the press of renderApp, because it comes after the spread. It also settles, so a
    // test can check the next screen right after awaiting it.
    async press(text: string) {
      rendered.press(text);
      await settle();
    },
  };
}

/**
 * Stops where the PIN is needed, so that a test can still arm a failure for the PIN request
 * itself.
 */
async function askForPin() {
  const app = await createTestRoot();
  const rendered = render(app);
  await rendered.settle();
  await act(() => app.root.authClient.preSignIn({ provider: "google", token: "empty" }));
  await rendered.settle();
  return { ...app, ...rendered };
}

const SIGN_IN = "api/v1/auth/sign_in";
/**
 * Takes the code while the table is built and the app once the test has created it. The REST
 * request that sends the PIN then fails.
 */
const pin =
  (code: string) =>
  ({ server }: TestRoot) =>
    server.failNext(SIGN_IN, code);
/**
 * Fails the JSON-RPC call instead, which comes after the server has accepted the PIN. As just one
 * call fails, "Try again" can lead inside.
 */
const account =
  (code: CommonErrorCode) =>
  ({ server }: TestRoot) =>
    server.failNext("accounts.auth", code);
/**
 * The REST codes keep their prefix in the table, because both enums have a Maintenance member.
 */
const { Maintenance, InternalError, InvalidParams, IpInBlockedList, UserBanned } = CommonErrorCode;

/**
 * Each row contains a problem that occurs when the user enters their PIN, the text that they see, the button that they
 * press, and the next screen.
 */
it.each<[string, (app: TestRoot) => void, string, string, string | undefined]>([
  ["offline phone", ({ network }) => network.disconnect(), "No Internet Connection", "Try again", "CheckPin"],
  ["expired sign-in", pin(RestErrorCode.TokenExpired), "Your session expired", "OK, got it", "Welcome"],
  ["rejected sign-in", pin(RestErrorCode.TokenInvalid), "Sign in Failed", "CONTINUE", "Welcome"],
  ["unknown error code", pin("new"), "(AUTH01).\nnew", "Try again", "CheckPin"],
  ["maintenance", pin(RestErrorCode.Maintenance), "Under Maintenance", "Try again", "CheckPin"],
  ["maintenance after the sign-in", account(Maintenance), "Under Maintenance", "Try again", INSIDE],
  ["internal error", account(InternalError), "-32603 InternalError", "Go back", "AccountStoreError"],
  ["missing account", account(InvalidParams), "(AUTH02).", "Try again", INSIDE],
  ["blocked IP address", account(IpInBlockedList), "Sign in Failed", "CONTINUE", "Welcome"],
  ["blocked user", account(UserBanned), "Wallet Temporarily Blocked", "Go back", "Welcome"],
])("explains the problem and offers a way out: %s", async (_, fail, text, button, screen) => {
  const app = await askForPin();
  // Arming the failure before askForPin() could break the steps that lead to the PIN.
  fail(app);
  await act(() => app.root.authClient.signInByPin("1234"));
  await app.settle();
  expect(app.page.textContent).toContain(text);
  // For the internal error, "Go back" just clears the critical error, which leaves the
  // AccountStoreError screen. "Try again" on that screen would reset the sign-in.
  await app.press(button);
  expect(app.getScreen()).toBe(screen);
});

// The app tolerates a clock error of 60,000 ms, so 360,000 ms (six minutes) gets the extra
// explanation and 0 doesn't.
it.each([
  ["wrong clock", 360_000, true],
  ["right clock", 0, false],
])(
  "blames the phone's clock for a rejected code only if the clock is wrong: %s",
  async (_, clockError, mentionsClock) => {
    const app = await createTestRoot({ clockError });
    const { page, settle, press, getScreen } = render(app);
    await settle();
    await act(() => app.signIn("demo2fa"));
    // Makes the next login ask for a one-time code. Subtracting the clock error from the phone's
    // time gives the server the right time, so this call succeeds in both rows.
    await unwrap(
      app.root.tovrinWalletJsonRpcClient.call("accounts.totp.settings.set", {
        included: ["login"],
        excluded: [],
        code_2fa: app.server.code({ account: "demo2fa" }).code,
        utc_2fa: toISODateString(Date.now() - clockError),
      }),
    );
    await act(() => app.root.authClient.signOut());
    await act(() => app.root.authClient.preSignIn({ provider: "google", token: "demo2fa" }));
    await act(() => app.root.authClient.signInByPin("1234"));
    const { code } = app.server.code({ account: "demo2fa" });
    // With the wrong clock, even the server's current code is refused. With the right clock, a
    // made-up code has to cause the same error.
    await act(() => app.root.authClient.signInByOtp({ code: mentionsClock ? code : "000000" }));
    await settle();
    expect(page.textContent).toContain("Your one time code is incorrect or expired");
    expect(page.textContent?.includes("Your device time is incorrect")).toBe(mentionsClock);
    await press("Try again");
    expect(getScreen()).toBe("AuthByOtp");
  },
);

it('connects when the user presses "Try again" after the phone is back online', async () => {
  const { signIn, restart } = await createTestRoot();
  await signIn("empty");
  const app = await restart();
  // Disconnects before rendering, so that the restarted app finds no network from the start.
  app.network.disconnect();
  const { page, press, settle, getScreen } = render(app);
  await settle();
  expect(getScreen()).toBe("PendingConnection");
  expect(page.textContent).not.toContain("Cancel");
  // "Cancel" is not offered at once, so the test has to wait before pressing it.
  await act(() => app.tick(5000));
  await press("Cancel");
  expect(page.textContent).toContain("No Internet Connection");
  app.network.connect();
  await press("Try again");
  expect(getScreen()).toBe(INSIDE);
});

it('connects when the user presses "Try again" after the connection was cancelled', async () => {
  const { signIn, restart } = await createTestRoot();
  await signIn("empty");
  const app = await restart();
  const { press, settle, getScreen } = render(app);
  // Stops as soon as the connection is pending. Settling here could let it succeed before it is
  // cancelled.
  await act(() => app.until(() => app.root.authNavigationHelper.route?.kind === SHOW_PENDING_CONNECTION));
  act(() => app.root.connectionSpawner.disable());
  await settle();
  expect(getScreen()).toBe("ConnectionError");
  await press("Try again");
  expect(getScreen()).toBe(INSIDE);
});

it.each([
  ["is incomplete", (record: string) => record.slice(1)],
  ["lacks a token", (record: string) => record.replace("accessToken", "")],
  ["contains a damaged token", (record: string) => record.replace(".eyJ", ".")],
])("offers to sign out if the stored sign-in data %s", async (_, damage) => {
  const { device, signIn, restart } = await createTestRoot();
  await signIn("empty");
  const record = device.secrets.texts.get("auth2") ?? "";
  // The record is damaged between the sign-in and the restart, so the new app reads the damaged
  // data when it starts.
  device.secrets.texts.set("auth2", damage(record));
  const app = await restart();
  const { page, press, settle, getScreen } = render(app);
  await settle();
  expect(page.textContent).toContain("(AUTH01)");
  await press("Sign out");
  await settle();
  expect(getScreen()).toBe("Welcome");
});

it("lets a banned user contact support or sign out", async () => {
  const app = await askForPin();
  app.server.failNext(SIGN_IN, RestErrorCode.AccountBanned);
  await act(() => app.root.authClient.signInByPin("1234"));
  await app.settle();
  // Opening the support page leaves the error screen in place, so "Sign out" can still be pressed
  // afterwards.
  await app.press("Contact support");
  expect(app.device.openedUrls).toEqual([urlLinks.support]);
  await app.press("Sign out");
  expect(app.getScreen()).toBe("Welcome");
  // The end of this text is the name of the CommonErrorReason member, so renaming that member
  // changes the log.
  expect(app.device.reports).toContain("Deleting session, CommonErrorBinding - UserBanned");
});
