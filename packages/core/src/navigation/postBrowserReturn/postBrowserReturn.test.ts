import type { NavigationContainerRef, ParamListBase } from "@react-navigation/native";
import { expect, it, vi } from "vitest";
import { createTestRoot } from "../../testing";

const PURCHASE = {
  walletId: "1",
  address: "T1",
  addressCurrency: "USDT",
  addressNetwork: "tron:main",
  depositType: 1,
};

async function leaveForPayment() {
  const app = await createTestRoot();
  await app.signIn("demo");
  const navigate = vi.fn();
  app.root.smallNavigationContainerBinding.onRef({
    navigate,
    getCurrentRoute: () => ({ key: "a", name: "ShowQrToReceiveCrypto", params: PURCHASE }),
    getRootState: () => undefined,
  } as unknown as NavigationContainerRef<ParamListBase>);
  await app.root.postBrowserReturnService.handlePostBrowserMessage();
  return { ...app, navigate };
}

it("leads back to the purchase once, when the server can be reached", async () => {
  const { network, connect, comeBack, tick, navigate } = await leaveForPayment();
  network.disconnect();
  comeBack();
  comeBack();
  await tick(1000);
  expect(navigate).not.toHaveBeenCalled();
  await connect();
  await tick(1000);
  expect(navigate.mock.calls).toEqual([
    ["ShowQrToReceiveCrypto", { ...PURCHASE, messageAfterBrowser: true }],
  ]);
});

it("leads nobody else there", async () => {
  const { root, network, connect, comeBack, signIn, tick, navigate } = await leaveForPayment();
  network.disconnect();
  comeBack();
  await tick(1000);
  network.connect();
  void root.authClient.signOut({ reason: "test" });
  await tick(10_000);
  await signIn("life");
  await connect();
  comeBack();
  await tick(1000);
  expect(navigate).not.toHaveBeenCalled();
});
