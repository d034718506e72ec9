/*
 * Runs the sign-in screens against a root whose phone, network, server and clock the test
 * controls. Each test creates its own root, brings it into a certain state, and then reads the
 * page's text, the current route or the recorded calls. Time passes only through `tick`, which is
 * awaited inside `act` once the screens are rendered, so that React has applied the updates before
 * the next check.
 */
import { ConnectionStatus, KEY_VALUE_STORE_GET_ERROR } from "common";
import { createTestRoot } from "core/testing";
import { act } from "react";
import { FlashMessageInstance } from "ui";
import { expect, it, vi } from "vitest";
import { renderApp } from "../testing/renderApp";
import { AuthNavigationRoot } from ".";

it("lets the user sign in again after a timeout, even if the phone's storage fails for a moment", async () => {
  const { root, device, tick } = await createTestRoot();
  const { page, press } = renderApp(root, <AuthNavigationRoot />);
  await act(() => tick(1000));
  await act(() => root.authClient.preSignIn({ provider: "google", token: "empty" }));
  await act(() => tick(3_600_000));
  expect(page.textContent).toContain("Time for sign-in expired");
  // The storage starts to fail only once the expiry message is visible, so the failure hits the
  // work that "OK, got it" starts. It ends before "Try again" is pressed, so that the second
  // attempt can reach the Welcome screen.
  device.secrets.failure = { kind: KEY_VALUE_STORE_GET_ERROR };
  // The app logs this failure.
  vi.spyOn(console, "error").mockReturnValueOnce();
  press("OK, got it");
  await act(() => tick(1000));
  device.secrets.failure = undefined;
  press("Try again");
  await act(() => tick(1000));
  expect(root.authStackNavigation.getAuthStackRoute()).toBe("Welcome");
});

it("asks the user to close the app if another copy of the app is already open", async () => {
  const { root, tick } = await createTestRoot();
  // Set the flag before rendering, so that the screens find it on their first render.
  Object.assign(root.telegramMiniApp, { appShouldBeClosed: true });
  const close = vi.spyOn(root.telegramMiniApp, "closeThisInstance");
  const { page, press } = renderApp(root, <AuthNavigationRoot />);
  await act(() => tick(1000));
  expect(page.textContent).toContain("Another copy of Tovrin Wallet is already open");
  press("Close");
  expect(close).toHaveBeenCalled();
});

it("shows the latest error if the server reports one error after another", async () => {
  const { root, network, signIn, tick } = await createTestRoot();
  await signIn("empty");
  const { page } = renderApp(root, <AuthNavigationRoot />);
  // The second error arrives while the screen of the first one is still visible. The page must
  // then change from "-32603 InternalError" to "9999 UnknownServerError".
  for (const [code, text] of [
    [-32603, "InternalError"],
    [9999, "UnknownServerError"],
  ]) {
    act(() => network.deliver(JSON.stringify({ jsonrpc: "2.0", id: null, error: { code, message: "" } })));
    // The error screen hasn't appeared yet, but the page already needs a title.
    expect(document.title).toContain("Tovrin Wallet");
    await act(() => tick(1000));
    expect(page.textContent).toContain(`${code} ${text}`);
  }
});

it("keeps the app visible if the second attempt to reconnect succeeds quickly", async () => {
  const { root, network, server, signIn, tick } = await createTestRoot();
  await signIn("empty");
  const { page } = renderApp(root, <AuthNavigationRoot />);
  await act(() => tick(2000));
  // The listener removes itself at the first reopening and stalls the network there. Only that
  // attempt gets stuck, and the next one can succeed.
  const stop = root.connection.status.listen(ConnectionStatus.Open, () => {
    stop();
    network.stall();
  });
  act(() => network.cut());
  await act(() => tick(29_000));
  // Slow down the authorization of the second attempt, so that there is a moment in which the app
  // is connected but not ready yet.
  server.fault({ target: "accounts.auth", kind: "delay", ms: 500 });
  await act(() => tick(1300));
  // 30.3 seconds after the cut the app isn't ready, and 300 ms later it is. The page's text is
  // empty both times, which shows that no sign-in screen has covered the app in between.
  expect([root.appStateHelper.isReadyToMakeRequests, page.textContent]).toEqual([false, ""]);
  await act(() => tick(300));
  expect([root.appStateHelper.isReadyToMakeRequests, page.textContent]).toEqual([true, ""]);
});

it("doesn't ask for a fingerprint until the user has returned to the app", async () => {
  const { root, device, network, signIn, leave, returnToApp, tick } = await createTestRoot();
  await signIn("demo");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  renderApp(root, <AuthNavigationRoot />);
  act(leave);
  act(() => network.disconnect());
  // Let an hour pass in the background. The app's timers can run there, for example after a push message.
  await act(() => tick(3_600_000));
  // The PIN screen is already open in the background. The empty list of prompts therefore proves
  // that the prompt waits for the user's return, not just for the screen.
  expect(root.authStackNavigation.getAuthStackRoute()).toBe("CheckPin");
  expect(device.biometrics.prompts).toEqual([]);
  act(returnToApp);
  await act(() => tick(1000));
  expect(device.biometrics.prompts).toEqual(["Sign in with biometrics"]);
});

it("clears a partly entered PIN when the user leaves the app", async () => {
  const { root, leave, returnToApp, tick } = await createTestRoot();
  const { press, sees } = renderApp(root, <AuthNavigationRoot />);
  await act(() => tick(1000));
  await act(() => root.authClient.preSignIn({ provider: "google", token: "demo" }));
  await act(() => tick(1000));
  // Enter three of the four digits, because a fourth would complete the PIN and submit it.
  for (const digit of "123") {
    press(digit);
  }
  expect(sees("3 / 4")).toBe(true);
  act(leave);
  // The clock doesn't move between leaving and returning, so the digits must be gone without the
  // help of a timer.
  act(returnToApp);
  expect(sees("0 / 4")).toBe(true);
});

it("lets the user open the fingerprint prompt again if they left the app without answering it", async () => {
  const { root, device, signIn, leave, returnToApp, tick } = await createTestRoot();
  await signIn("demo");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  // Sign out after adding the biometrics. The next sign-in of the same user then stops at the PIN
  // screen, which offers them.
  await root.authClient.signOut();
  // This promise never settles, like a prompt that nobody answers. If the button waited for the
  // first call to finish, the count would stay at 1.
  const sign = vi.spyOn(device.biometrics, "sign").mockReturnValue(new Promise(() => {}));
  const { press } = renderApp(root, <AuthNavigationRoot />);
  await act(() => root.authClient.preSignIn({ provider: "google", token: "demo" }));
  await act(() => tick(1000));
  expect(sign).toHaveBeenCalledOnce();
  act(leave);
  act(returnToApp);
  await act(() => tick(1000));
  press("Sign in with biometrics");
  expect(sign).toHaveBeenCalledTimes(2);
});

it("doesn't ask for a fingerprint after a wrong PIN until the user presses the button for it", async () => {
  const { root, device, signIn, tick } = await createTestRoot();
  await signIn("demo");
  await root.biometricSettingsManager.addSignInBiometrics("1234");
  await root.authClient.signOut();
  device.biometrics.answer = "cancel";
  const { press } = renderApp(root, <AuthNavigationRoot />);
  await act(() => root.authClient.preSignIn({ provider: "google", token: "demo" }));
  await act(() => tick(1000));
  // Presses the buttons in turn and returns the number of all prompts so far, not just the new
  // ones. Spreading "0000" gives four presses of "0".
  const countPromptsAfter = async (...buttons: string[]) => {
    for (const button of buttons) {
      press(button);
    }
    await act(() => tick(2000));
    return device.biometrics.prompts.length;
  };
  // The first prompt is the one that opens by itself on arrival. The wrong PIN adds none, the
  // button adds the second, and neither another wrong PIN nor the right one adds a third.
  expect(await countPromptsAfter(..."0000")).toBe(1);
  expect(await countPromptsAfter("Sign in with biometrics")).toBe(2);
  expect(await countPromptsAfter(..."0000")).toBe(2);
  expect(await countPromptsAfter(..."1234")).toBe(2);
  expect(root.appStateHelper.isReadyToShowUserInterface).toBe(true);
});

it("hides a message about a payment until the user has entered their PIN", async () => {
  const { root, network, signIn, leave, returnToApp, tick } = await createTestRoot();
  await signIn("demo2fa");
  const { press, sees } = renderApp(
    root,
    <>
      <AuthNavigationRoot />
      <FlashMessageInstance />
    </>,
  );
  // The message lasts three hours and the user is away for two. It is still alive when the PIN
  // screen appears, so it can't be missing there just because it has expired.
  const timeout = 3 * 3_600_000;
  act(() => root.flashMessage.showMessage({ title: "0.5 ETH", isPrivate: true, timeout }));
  expect(sees("0.5 ETH")).toBe(true);
  act(leave);
  act(() => network.disconnect());
  await act(() => tick(2 * 3_600_000));
  act(() => network.connect());
  act(returnToApp);
  await act(() => tick(1000));
  // Check the route together with the text, so that the message is known to be hidden while the
  // PIN is being asked for.
  expect([root.authStackNavigation.getAuthStackRoute(), sees("0.5 ETH")]).toEqual(["CheckPin", false]);
  for (const digit of "1234") {
    press(digit);
  }
  await act(() => tick(2000));
  expect(sees("0.5 ETH")).toBe(true);
});
