import { CommonErrorCode, RestErrorCode } from "api";
import { toISODateString, unwrap } from "common";
import { SHOW_PENDING_CONNECTION, urlLinks } from "core";
import { createTestRoot, type TestRoot } from "core/testing";
import { act } from "react";
import { expect, it } from "vitest";
import { AuthNavigationRoot } from "../../../auth";
import { renderApp } from "../../../testing/renderApp";

const INSIDE = undefined;

function render(app: TestRoot) {
  const rendered = renderApp(app.root, <AuthNavigationRoot />);
  const settle = () => act(() => app.tick(1000));
  return {
    ...rendered,
    settle,
    getScreen: () => app.root.authStackNavigation.getAuthStackRoute(),
    async press(text: string) {
      rendered.press(text);
      await settle();
    },
  };
}

async function askForPin() {
  const app = await createTestRoot();
  const rendered = render(app);
  await rendered.settle();
  await act(() => app.root.authClient.preSignIn({ provider: "google", token: "empty" }));
  await rendered.settle();
  return { ...app, ...rendered };
}

const SIGN_IN = "api/v1/auth/sign_in";
const pin =
  (code: string) =>
  ({ server }: TestRoot) =>
    server.failNext(SIGN_IN, code);
const account =
  (code: CommonErrorCode) =>
  ({ server }: TestRoot) =>
    server.failNext("accounts.auth", code);
const { Maintenance, InternalError, InvalidParams, IpInBlockedList, UserBanned } = CommonErrorCode;

/** What happens to a user who enters his PIN, what he reads, what he presses, and where he is then. */
it.each<[string, (app: TestRoot) => void, string, string, string | undefined]>([
  ["offline", ({ network }) => network.disconnect(), "No Internet Connection", "Try again", "CheckPin"],
  ["too late", pin(RestErrorCode.TokenExpired), "Your session expired", "OK, got it", "Welcome"],
  ["refused", pin(RestErrorCode.TokenInvalid), "Sign in Failed", "CONTINUE", "Welcome"],
  ["met by an unknown code", pin("new"), "(AUTH01).\nnew", "Try again", "CheckPin"],
  ["met by maintenance", pin(RestErrorCode.Maintenance), "Under Maintenance", "Try again", "CheckPin"],
  ["met by maintenance later", account(Maintenance), "Under Maintenance", "Try again", INSIDE],
  ["met by a broken server", account(InternalError), "-32603 InternalError", "Go back", "AccountStoreError"],
  ["without an account", account(InvalidParams), "(AUTH02).", "Try again", INSIDE],
  ["on a blocked address", account(IpInBlockedList), "Sign in Failed", "CONTINUE", "Welcome"],
  ["blocked", account(UserBanned), "Wallet Temporarily Blocked", "Go back", "Welcome"],
])("helps a user who is %s", async (_, fail, text, button, screen) => {
  const app = await askForPin();
  fail(app);
  await act(() => app.root.authClient.signInByPin("1234"));
  await app.settle();
  expect(app.page.textContent).toContain(text);
  await app.press(button);
  expect(app.getScreen()).toBe(screen);
});

it.each([
  ["wrong", 360_000, true],
  ["right", 0, false],
  ["right by now", 360_000, false],
])("tells a user whose clock is %s why his code is refused", async (_, clockError, isToldOfClock) => {
  const app = await createTestRoot({ clockError });
  const { page, settle, press, getScreen } = render(app);
  await settle();
  await act(() => app.signIn("demo2fa"));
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
  if (!isToldOfClock) {
    app.server.clock({ offset_ms: clockError });
  }
  const { code } = app.server.code({ account: "demo2fa" });
  await act(() => app.root.authClient.signInByOtp({ code: isToldOfClock ? code : "000000" }));
  await settle();
  expect(page.textContent).toContain("Your one time code is incorrect or expired");
  expect(page.textContent?.includes("Your device time is incorrect")).toBe(isToldOfClock);
  await press("Try again");
  expect(getScreen()).toBe("AuthByOtp");
});

it("connects again when the user finds his network", async () => {
  const { signIn, restart } = await createTestRoot();
  await signIn("empty");
  const app = await restart();
  app.network.disconnect();
  const { page, press, settle, getScreen } = render(app);
  await settle();
  expect(getScreen()).toBe("PendingConnection");
  expect(page.textContent).not.toContain("Cancel");
  await act(() => app.tick(5000));
  await press("Cancel");
  expect(page.textContent).toContain("No Internet Connection");
  app.network.connect();
  await press("Try again");
  expect(getScreen()).toBe(INSIDE);
});

it("connects when a user thinks better of stopping", async () => {
  const { signIn, restart } = await createTestRoot();
  await signIn("empty");
  const app = await restart();
  const { press, settle, getScreen } = render(app);
  await act(() => app.until(() => app.root.authNavigationHelper.route?.kind === SHOW_PENDING_CONNECTION));
  app.root.connectionSpawner.disable();
  await settle();
  expect(getScreen()).toBe("ConnectionError");
  await press("Try again");
  expect(getScreen()).toBe(INSIDE);
});

it.each([
  ["is cut off", (record: string) => record.slice(1)],
  ["lacks a token", (record: string) => record.replace("accessToken", "")],
  ["holds a damaged token", (record: string) => record.replace(".eyJ", ".")],
])("lets a user sign in again whose record %s, and nobody whose storage is silent", async (_, damage) => {
  const { device, signIn, restart } = await createTestRoot();
  await signIn("empty");
  const record = device.secrets.texts.get("auth2") ?? "";
  device.secrets.lostKeys.add("auth2");
  const app = await restart();
  const { page, press, settle, getScreen } = render(app);
  for (let count = 0; count < 2; count += 1) {
    await act(() => app.tick(5000));
    await press("Try again");
  }
  await act(() => app.tick(5000));
  device.secrets.lostKeys.clear();
  device.secrets.texts.set("auth2", damage(record));
  await press("Try again");
  await press("Try again");
  expect(page.textContent).toContain("The sign-in data on this device is damaged");
  await press("Sign out");
  await settle();
  expect(getScreen()).toBe("Welcome");
});

it("leads to support and back out, and says in the log why", async () => {
  const app = await askForPin();
  app.server.failNext(SIGN_IN, RestErrorCode.AccountBanned);
  await act(() => app.root.authClient.signInByPin("1234"));
  await app.settle();
  await app.press("Contact support");
  expect(app.device.openedUrls).toEqual([urlLinks.support]);
  await app.press("Sign out");
  expect(app.getScreen()).toBe("Welcome");
  expect(app.device.reports).toContain("Deleting session, CommonErrorBinding - UserBanned");
});
