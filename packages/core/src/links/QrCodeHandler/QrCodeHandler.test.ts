import type { NavigationContainerRef, NavigationState, ParamListBase } from "@react-navigation/native";
import { StackRouter } from "@react-navigation/native";
import { expect, it } from "vitest";
import { createTestRoot } from "../../testing";

const ADDRESS = "0x1111111111111111111111111111111111111111";
const routeNames = ["Root", "ShowWallet", "PromptOutputAddress", "ListQrCodeHistory", "ScanQrCodeScanner"];

type Routes = { name: string; params?: object; state?: { routes: { name: string; params?: object }[] } }[];

/** The scanner on top of other screens. */
async function openScanner(user: string, below: Routes, isLarge = false) {
  const app = await createTestRoot();
  const { root } = app;
  await app.signIn(user);
  const router = StackRouter({});
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  let state: NavigationState = router.getRehydratedState(
    { index: below.length, routes: [...below, { name: "ScanQrCodeScanner" }] },
    options,
  );
  const container = {
    getRootState: () => state,
    resetRoot: (next: Parameters<typeof router.getRehydratedState>[0]) => {
      state = router.getRehydratedState(next, options);
    },
  } as NavigationContainerRef<ParamListBase>;
  app.resize(isLarge ? 1200 : 400);
  (isLarge ? root.largeNavigationContainerBinding : root.smallNavigationContainerBinding).onRef(container);

  const getScreens = (routes: Routes = state.routes as Routes): unknown[] =>
    routes.map(({ name, params, state: nested }) =>
      nested ? getScreens(nested.routes) : params ? [name, params] : name,
    );
  return { ...app, handler: root.qrCodeHandler, getScreens };
}

const formBelow = { name: "PromptOutputAddress", params: { walletId: "1", amount: "5" } };
const payment = { addressTo: ADDRESS, amount: undefined };

it("returns to the open send form with the new address", async () => {
  const phone = await openScanner("Ann", [{ name: "ShowWallet" }, formBelow]);
  expect(await phone.handler.handle(`ethereum:${ADDRESS}`)).toBe(true);
  expect(phone.getScreens()).toEqual(["ShowWallet", ["PromptOutputAddress", { walletId: "1", ...payment }]]);
  expect(phone.device.copiedTexts).toEqual([ADDRESS]);

  const wide = await openScanner("Ann", [{ name: "Root", state: { routes: [formBelow] } }], true);
  await wide.handler.handle(ADDRESS);
  expect(wide.getScreens()).toEqual([[["PromptOutputAddress", { walletId: "1", ...payment }]]]);
});

it.each([
  [false, (form: unknown) => ["ShowWallet", form]],
  [true, (form: unknown) => [[form]]],
])("puts a new send form in place of the scanner (wide layout: %s)", async (isLarge, getExpected) => {
  const { handler, getScreens, server } = await openScanner("Ann", [{ name: "ShowWallet" }], isLarge);
  expect(await handler.handle(`tether:${ADDRESS}?amount=2`)).toBe(true);
  const wallet = server.wallets({ account: "Ann" }).find(({ currency }) => currency === "USDT");
  const params = {
    walletId: wallet?.id,
    addressTo: ADDRESS,
    addressNetwork: "ethereum:main",
    addressCurrency: "USDT",
    amount: "2",
  };
  expect(getScreens()).toEqual(getExpected(["PromptOutputAddress", params]));
});

it.each([
  ["hello", false, { title: "Address copied, you can proceed with transaction", variant: "success" }],
  [
    "1BoatSLRHtKNngkdXEeobR76b53LETtpyT",
    true,
    { title: expect.stringContaining("Open the wallet"), variant: "danger" },
  ],
  [`matic:${ADDRESS}`, true, { title: expect.stringContaining("You do not have wallet"), variant: "danger" }],
])("explains %j above the history of scans", async (text, isAddress, message) => {
  const { handler, root, getScreens } = await openScanner("demo", [{ name: "ShowWallet" }]);
  expect(await handler.handle(text)).toBe(isAddress);
  expect(root.flashMessage.getMessages()).toMatchObject([{ ...message, timeout: 6000 }]);
  expect(getScreens()).toEqual(["ShowWallet", "ListQrCodeHistory"]);
  expect(await root.addressHistoryRepository.getAll()).toMatchObject({ right: [{ address: text }] });
});

it("takes one code at a time and none that it can't keep", async () => {
  const { handler, device, root, server, getScreens } = await openScanner("Ann", [{ name: "ShowWallet" }]);
  server.failNext("currencies.crypto.list");
  const first = handler.handle(ADDRESS);
  expect(await handler.handle("another")).toBe(false);
  expect(await first).toBe(true);
  expect(root.flashMessage.getMessages()).toEqual([]);
  expect(getScreens()).toEqual(["ShowWallet", "ListQrCodeHistory"]);
  device.preferences.failure = { kind: "KEY_VALUE_STORE_SET_ERROR" };
  expect(await handler.handle(ADDRESS)).toBe(false);
  device.preferences.failure = undefined;
  expect(await root.addressHistoryRepository.getAll()).toMatchObject({ right: [{ address: ADDRESS }] });
});
