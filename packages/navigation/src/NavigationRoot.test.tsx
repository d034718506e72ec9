/*
 * Renders the whole navigation on a test root and checks what the user sees while signing in and
 * out, opening links, resizing the window or losing the connection. Each test gets its own app
 * from openApp and drives it through the root, the test server and the page. Time moves on through
 * settle and tick, so most steps are followed by settle before the result is checked. The results
 * are read from the page text, the document title and the state of the navigation containers.
 */
import { createTestRoot } from "core/testing";
import { act } from "react";
import { expect, it, vi } from "vitest";
import { NavigationRoot } from ".";
import { renderApp } from "./testing/renderApp";

async function openApp() {
  const app = await createTestRoot();
  const rendered = renderApp(app.root, <NavigationRoot />);
  return {
    ...app,
    ...rendered,
    // find throws if nothing matches, so this also requires the wallets screen to be rendered
    // beneath the sign-in.
    isCovered: () => rendered.find("list_wallets_btn").closest("[inert]") !== null,
    // Wrapped in act, so that React has applied the updates caused by the passing time before the
    // test goes on.
    settle: (ms = 1000) => act(() => app.tick(ms)),
  };
}

it("covers the app with the sign-in screens until the user has signed in", async () => {
  const { root, page, signIn, settle, isCovered } = await openApp();
  // Read before listening, because the listener only hears of later changes. The undefined at the
  // end of the expected list means that no sign-in screen is left.
  const seen = [root.authStackNavigation.getAuthStackRoute()];
  root.authStackNavigation.updates.listen((route) => seen.push(route));
  expect(page.textContent).toContain("Authorization in progress");
  await settle();
  expect([isCovered(), document.title]).toEqual([true, "Welcome to Tovrin Wallet"]);

  await act(() => signIn("empty"));
  // Right after the sign-in the app is already uncovered, while the PIN screen is still on the
  // page. It is gone after the next settle.
  expect([isCovered(), page.textContent]).toEqual([false, expect.stringContaining("Enter your PIN code")]);
  await settle();
  expect(page.textContent).not.toContain("Enter your PIN code");
  expect(document.title).toBe("Wallets | Tovrin Wallet");
  expect(seen).toEqual(["PendingAuth", "Welcome", "CheckPin", undefined]);

  await act(() => root.authClient.signOut());
  await settle();
  expect([isCovered(), document.title]).toEqual([true, "Welcome to Tovrin Wallet"]);
});

it("shows a progress message only if signing in takes longer than a second", async () => {
  const { root, server, page, settle } = await openApp();
  await settle();
  // The answer takes 5000 ms. The checks come 900 ms after the start, when there is no message
  // yet, at 1100 ms, when there is one, and at 6100 ms, when the PIN screen has replaced it.
  server.fault({ target: "api/v1/auth/pre_sign_in", kind: "delay", ms: 5000 });
  // Not awaited, because the test has to look at the page while the request is still running.
  act(() => void root.authClient.preSignIn({ provider: "google", token: "empty" }));
  await settle(900);
  expect(page.textContent).not.toContain("Authorization in progress");
  await settle(200);
  expect(page.textContent).toContain("Authorization in progress");
  await settle(5000);
  expect(page.textContent).toContain("Enter your PIN code");
});

it('shows "Please wait" during a slow sign-out, not the message for signing in', async () => {
  const { root, server, page, signIn, settle } = await openApp();
  await act(() => signIn("empty"));
  await settle();
  // Leaves the sign-out waiting for its answer, so that the message has time to appear.
  server.ignoreNext("sessions.delete");
  act(() => void root.authClient.signOut());
  await settle(2000);
  expect(page.textContent).toContain("Please wait");
  expect(page.textContent).not.toContain("Authorization in progress");
});

it("doesn't close the screens under the sign-in screen when the user presses the back button", async () => {
  const { root, signIn, settle, pressBack, openLink, resize } = await openApp();
  const getScreen = () => root.navigationContainer.ref?.getCurrentRoute()?.name;
  await settle();
  pressBack();
  expect(getScreen()).toBe("ListWallets");
  await act(() => signIn("empty"));
  await act(() => root.authClient.signOut());
  await settle();
  // Puts a screen under the sign-in that the back button could close. With the wallets screen
  // alone, there would be nothing to go back from.
  act(() => root.smallNavigationContainerBinding.ref?.navigate("FallBack"));
  pressBack();
  expect(getScreen()).toBe("FallBack");
  // The same has to hold in the wide layout, and below for a screen that a link opens while the
  // app is covered.
  act(() => resize(1200));
  await settle();
  pressBack();
  expect(getScreen()).toBe("FallBack");
  act(() => openLink("com.tovrinwallet://2faIntroduction"));
  await settle();
  pressBack();
  expect(getScreen()).toBe("TwoFaIntroduction");
});

it("ignores a link to the exchange if exchanges are switched off", async () => {
  const { root, server, openLink, resize, settle, signIn } = await openApp();
  server.config({ exchange: false });
  await act(() => signIn("demo"));
  await settle();
  act(() => openLink("com.tovrinwallet://sourceCryptoToExchange"));
  await settle();
  // The wide layout has its own navigation root, so check that the ignored link doesn't take
  // effect there either.
  act(() => resize(1200));
  await settle();
  expect(root.navigationContainer.ref?.getCurrentRoute()?.name).toBe("ListWallets");
});

it("hides the app's popups while the user has to sign in", async () => {
  const { network, page, press, resize, settle, signIn, tick } = await openApp();
  act(() => resize(1200));
  await act(() => signIn("demo"));
  await settle();
  // Only matches an option outside of inert elements, so a popup that is still in the document but
  // covered counts as hidden.
  const options = () => document.querySelector("[data-testid=all_coins_btn]:not([inert] *)");
  press("All coins\u00A0\u00A06");
  await settle();
  expect(options()).not.toBeNull();
  act(() => network.disconnect());
  // One hour without a connection is enough to bring back the PIN screen.
  await act(() => tick(3_600_000));
  expect([page.textContent?.includes("Enter your PIN code"), options()]).toEqual([true, null]);
});

it("closes all screens when the user signs out, so that the next user doesn't see them", async () => {
  const { root, signIn, settle, resize } = await openApp();
  const getStack = () => root.navigationContainer.ref?.getRootState()?.routes.map(({ name }) => name);
  // The first width gives the phone layout and the second the wide one.
  for (const width of [400, 1200]) {
    act(() => resize(width));
    await act(() => signIn("empty"));
    await settle();
    act(() => root.navigationContainer.ref?.navigate("FallBack"));
    // Keep the route from before the sign-out, because its name is "Root" before and after, and
    // only the key shows whether it is a new one.
    const [tabs] = root.navigationContainer.ref?.getRootState()?.routes ?? [];
    await act(() => root.authClient.signOut());
    await settle();
    expect(getStack()).toEqual(["Root"]);
    // The screens have been mounted again, because the old ones may contain what the previous user typed.
    expect(root.navigationContainer.ref?.getRootState()?.routes[0]?.key).not.toBe(tabs?.key);
  }
});

it("opens a link on top of the current screen, even if the link arrived before the sign-in", async () => {
  const { root, openLink, signIn, settle, pressBack } = await openApp();
  // Shows the path of the screens above the root, which tells apart links that lead to the same
  // kind of screen.
  const getStack = () =>
    root.smallNavigationContainerBinding.ref
      ?.getRootState()
      ?.routes.map(({ name, path }) => (name === "Root" ? name : path));
  act(() => openLink("com.tovrinwallet://early"));
  await settle();
  // The link has to outlast a sign-in that is given up before it is complete.
  await act(() => root.authClient.preSignIn({ provider: "google", token: "empty" }));
  await act(() => root.authClient.signOut());
  await settle();
  expect(getStack()).toEqual(["Root", "/early"]);
  await act(() => signIn("empty"));
  await settle();
  // A link to another site leaves the stack as it is.
  act(() => openLink("https://elsewhere.example/"));
  expect(getStack()).toEqual(["Root", "/early"]);

  act(() => openLink("com.tovrinwallet://"));
  act(() => {
    openLink("com.tovrinwallet://first");
    openLink("com.tovrinwallet://second");
  });
  // The earlier "/early" and "/first" are gone and only the last link remains, so a single press
  // of the back button leads to the root.
  expect(getStack()).toEqual(["Root", "/second"]);
  pressBack();
  await settle();
  expect(getStack()).toEqual(["Root"]);
});

it("offers to load data again after a timeout", async () => {
  const { root, signIn, settle, find, press } = await openApp();
  await act(() => signIn("empty"));
  await settle();
  const reload = vi.fn();
  const offer = () => act(() => root.rpcTimeoutErrorVisibility.registerAction(reload));
  offer();
  act(() => find("close").click());
  // find throws when there is no such button, which proves that the notice has closed.
  expect(() => find("close")).toThrow();
  await settle();
  offer();
  press("Refresh");
  // Two offers lead to two calls in total, although the first offer was closed.
  expect(reload).toHaveBeenCalledTimes(2);
});

it('loads the missing data when the user presses "Try again" after server maintenance', async () => {
  const { root, server, sees, signIn, settle, press } = await openApp();
  await act(() => signIn("demo"));
  await settle();
  // Maintenance begins after the sign-in, so the app is open but the limits can't be loaded.
  server.config({ maintenance: true });
  act(() => root.navigationContainer.ref?.navigate("ListLimits"));
  await settle();
  // Trying again while maintenance lasts must leave the message in place.
  press("Try again");
  await settle();
  expect(sees("Under Maintenance")).toBe(true);
  server.config({ maintenance: false });
  press("Try again");
  await settle();
  // "Monthly:" stands for the limits that were missing before, so it shows that they have been
  // loaded and that the message hasn't merely been removed.
  expect([sees("Under Maintenance"), sees("Data is outdated"), sees("Monthly:")]).toEqual([
    false,
    false,
    true,
  ]);
});

it("reports a lost connection on every screen, after a short delay", async () => {
  const { root, page, signIn, connect, network, settle } = await openApp();
  await act(() => signIn("demo"));
  await settle();
  act(() => root.navigationContainer.ref?.navigate("ListHistoryFilters"));
  act(() => network.disconnect());
  // One second offline is too short for the notice, and after two it is there. Once the connection
  // is back, it disappears without further waiting.
  await settle();
  expect(page.textContent).not.toContain("No Internet Connection");
  await settle();
  expect(page.textContent).toContain("No Internet Connection");
  await act(connect);
  expect(page.textContent).not.toContain("No Internet Connection");
});

it('returns to the same screen if the user presses "Try again", even before the phone is back online', async () => {
  const { root, signIn, network, settle, press, sees } = await openApp();
  await act(() => signIn("demo"));
  await settle();
  act(() => root.navigationContainer.ref?.navigate("ListHistoryFilters"));
  act(() => network.disconnect());
  // Stay offline for a minute, until the app offers to try again.
  await settle(60_000);
  press("Try again");
  await settle(5000);
  // The phone is still offline five seconds after the press, so the attempt has to keep waiting
  // instead of giving up.
  expect(sees("Connecting...")).toBe(true);
  network.connect();
  await settle(2000);
  // No sign-in screen may be left on top, and the screen from before the interruption has to be
  // the current one.
  expect([root.authStackNavigation.getAuthStackRoute(), sees("Connecting...")]).toEqual([undefined, false]);
  expect(root.navigationContainer.ref?.getCurrentRoute()?.name).toBe("ListHistoryFilters");
});
