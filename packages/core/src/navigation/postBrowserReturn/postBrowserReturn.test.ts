/*
 * Plays through leaving the app for an external payment page and coming back, with a fake
 * container whose `navigate` calls are counted. Each case first signs in and saves the purchase on
 * the current screen. It then varies what happens before the return: a lost connection, another
 * user, a restart or a link.
 */
import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import { expect, it, vi } from "vitest";
import { createTestRoot, type TestRoot } from "../../testing";

/**
 * Has to pass the service's check of the parameters. Otherwise nothing would be saved, and the
 * cases that expect no navigation would pass for the wrong reason.
 */
const PURCHASE = {
  walletId: "1",
  address: "T1",
  addressCurrency: "USDT",
  addressNetwork: "tron:main",
  depositType: 1,
};

function mountScreens({ root }: TestRoot) {
  const navigate = vi.fn();
  root.smallNavigationContainerBinding.onRef({
    navigate,
    getCurrentRoute: () => ({ key: "a", name: "ShowQrToReceiveCrypto", params: PURCHASE }),
    getRootState: () => undefined,
    isReady: () => true,
  } as unknown as NavigationContainerRef<ParamListBase>);
  return navigate;
}

async function leaveForPayment() {
  const app = await createTestRoot();
  await app.signIn("demo");
  const navigate = mountScreens(app);
  await app.root.postBrowserReturnService.handlePostBrowserMessage();
  return { ...app, navigate };
}

it("reopens the purchase only once after the user has returned from the browser", async () => {
  const { network, connect, returnToApp, tick, navigate } = await leaveForPayment();
  // While offline, the first return waits for the connection. The second one arrives during that
  // wait and must not start another.
  network.disconnect();
  returnToApp();
  returnToApp();
  await tick(1000);
  expect(navigate).not.toHaveBeenCalled();
  await connect();
  await tick(1000);
  expect(navigate.mock.calls).toEqual([
    ["ShowQrToReceiveCrypto", { ...PURCHASE, messageAfterBrowser: true }],
  ]);
});

it("doesn't reopen the purchase for another user", async () => {
  const { root, network, connect, returnToApp, signIn, tick, navigate } = await leaveForPayment();
  network.disconnect();
  returnToApp();
  await tick(1000);
  network.connect();
  // Signing out while the return is still waiting must remove the saved purchase, so that the read
  // after the connection is back finds nothing.
  void root.authClient.signOut({ reason: "test" });
  await tick(10_000);
  await signIn("life");
  await connect();
  returnToApp();
  await tick(1000);
  expect(navigate).not.toHaveBeenCalled();
});

it.each([
  ["reopens the purchase after a restart", undefined, 1],
  ["doesn't reopen the purchase if a link has started the app", "com.tovrinwallet://limits", 0],
])("%s", async (_, link, times) => {
  const { device, restart } = await leaveForPayment();
  // The link must be set before the restart, because the service asks for it as soon as it
  // subscribes.
  device.initialLink = link;
  const app = await restart();
  const navigate = mountScreens(app);
  await app.until(() => app.root.appStateHelper.isReadyToMakeRequests);
  await app.tick(1000);
  expect(navigate).toHaveBeenCalledTimes(times);
});

it("doesn't reopen the purchase if the user returns by tapping a notification", async () => {
  const { openLink, returnToApp, tick, navigate } = await leaveForPayment();
  // The link comes first, so the purchase is already forgotten when the app becomes active.
  openLink("com.tovrinwallet://limits");
  returnToApp();
  await tick(1000);
  expect(navigate).not.toHaveBeenCalled();
});
