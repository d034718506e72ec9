/*
 * Tests the QR code handler against a test server, with React Navigation's real stack router in
 * place of mounted screens. `openScanner` signs a user in, puts the scanner on top of a wallet or
 * a send form, and returns helpers to read or change the screens. The tests then scan a text and
 * compare the resulting screens, messages, copied texts and history. Several run in both the
 * narrow and the wide layout, because the handler finds and replaces routes differently in each.
 */
import type { NavigationContainerRef, NavigationState, ParamListBase } from "@react-navigation/native";
import { StackRouter } from "@react-navigation/native";
import { expect, it } from "vitest";
import { createTestRoot } from "../../testing";

const ADDRESS = "0x1111111111111111111111111111111111111111";
/**
 * Consists of more than 20 letters and digits, so the handler's pattern accepts it as an address
 * even if the parser doesn't recognize it.
 */
const LITECOIN = "ltc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq";
/**
 * The router drops routes whose names aren't listed here, so a screen that a test expects must be
 * in this list.
 */
const routeNames = ["Root", "ShowWallet", "PromptOutputAddress", "ListQrCodeHistory", "ScanQrCodeScanner"];

type Routes = { name: string; params?: object; state?: { routes: { name: string; params?: object }[] } }[];

/** Opens the scanner from a wallet's screen or, with `isFromForm`, from a send form for 100 Tether on Tron. */
async function openScanner(user: string, { isLarge = false, isFromForm = false } = {}) {
  const app = await createTestRoot();
  const { root, server } = app;
  await app.signIn(user);
  const getWalletId = (code: string) =>
    server.wallets({ account: user }).find(({ currency }) => currency === code)?.id;
  const form = {
    name: "PromptOutputAddress",
    params: {
      walletId: getWalletId("USDT"),
      addressNetwork: "tron:main",
      addressCurrency: "USDT",
      amount: "100",
      comment: "rent",
    },
  };
  const below = isFromForm ? form : { name: "ShowWallet" };

  const router = StackRouter({});
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  // In the wide layout, the screen below the scanner is nested in "Root", which is where the
  // handler looks for an open form.
  const start = [
    isLarge ? { name: "Root", state: { routes: [below] } } : below,
    { name: "ScanQrCodeScanner" },
  ];
  // Rehydrating gives each top-level route without a key a new one. The handler relies on this key
  // to tell one opening of the scanner from the next.
  let state: NavigationState = router.getRehydratedState({ routes: start }, options);
  // Has just the two methods that the handler's navigation calls, hence the cast.
  const container = {
    getRootState: () => state,
    resetRoot: (next: Parameters<typeof router.getRehydratedState>[0]) => {
      state = router.getRehydratedState(next, options);
    },
  } as NavigationContainerRef<ParamListBase>;
  // The width sets the layout, and the container is bound for that same layout, so the two must
  // change together.
  app.resize(isLarge ? 1200 : 400);
  (isLarge ? root.largeNavigationContainerBinding : root.smallNavigationContainerBinding).onRef(container);

  // Flattens nested routes into one list. A route with parameters becomes a pair of name and
  // parameters, wrapped twice because `flatMap` removes one level.
  const getScreens = (routes: Routes = state.routes as Routes): unknown[] =>
    routes.flatMap(({ name, params, state: nested }) =>
      nested ? getScreens(nested.routes) : params ? [[name, params]] : name,
    );
  const open = () => container.resetRoot({ routes: start });
  const close = () => container.resetRoot({ routes: start.slice(0, -1) });
  return { ...app, handler: root.qrCodeHandler, getScreens, getWalletId, form, open, close };
}

it.each([ADDRESS, LITECOIN, `ethereum:${ADDRESS}`])(
  "fills the address from the QR code %s into the open send form",
  async (text) => {
    for (const isLarge of [false, true]) {
      const { handler, getScreens, form, device } = await openScanner("Ann", { isLarge, isFromForm: true });
      await handler.handle(text);
      const addressTo = text.replace("ethereum:", "");
      // The scan has no amount, so the form's "100" is cleared. The comment "rent" stays, because
      // the form had no recipient yet.
      const params = { ...form.params, addressTo, amount: undefined };
      expect(getScreens()).toEqual([["PromptOutputAddress", params]]);
      expect(device.copiedTexts).toEqual([addressTo]);
    }
  },
);

it.each([
  [`ethereum:${ADDRESS}?amount=100`, "ETH", "100"],
  [`tether:${ADDRESS}?amount=5`, "USDT", "5"],
])(
  "opens a new send form for the payment request %s, without any values of the previous form",
  async (text, currency, amount) => {
    for (const isLarge of [false, true]) {
      const { handler, getScreens, getWalletId } = await openScanner("Ann", { isLarge, isFromForm: true });
      await handler.handle(text);
      // ETH doesn't match the form's wallet, and the Tether request is for Ethereum while the form
      // is for Tron. Both therefore need a full set of parameters. `toEqual` ignores undefined
      // values, so the cleared comment isn't listed.
      const params = {
        walletId: getWalletId(currency),
        addressTo: ADDRESS,
        addressNetwork: "ethereum:main",
        addressCurrency: currency,
        amount,
      };
      expect(getScreens()).toEqual([["PromptOutputAddress", params]]);
    }
  },
);

it.each([
  ["closed the scanner", false, ["ShowWallet"]],
  ["closed the scanner and opened it again", true, ["ShowWallet", "ScanQrCodeScanner"]],
])(
  "ignores a QR code if the user %s while the app was still checking the code",
  async (_, isOpenAgain, screens) => {
    const { handler, getScreens, server, close, open, root } = await openScanner("Ann");
    // Must come before the scan, so that the handler is still waiting for the wallets when the
    // scanner closes.
    const release = server.hold("wallets.list");
    const handling = handler.handle(`matic:${ADDRESS}`);
    close();
    if (isOpenAgain) {
      open();
    }
    release();
    await handling;
    // The reopened scanner has the same name but a new key, so this case fails if the handler
    // compares names only.
    expect([getScreens(), root.flashMessage.getMessages()]).toEqual([screens, []]);
  },
);

// The wide layout replaces all screens, so nothing stays below the form.
it.each([
  [false, ["ShowWallet"]],
  [true, []],
])(
  "replaces the scanner with a send form for the scanned address (wide layout: %s)",
  async (isLarge, below) => {
    const { handler, getScreens, getWalletId } = await openScanner("Ann", { isLarge });
    expect(await handler.handle(ADDRESS)).toBe(true);
    const params = {
      walletId: getWalletId("ETH"),
      addressTo: ADDRESS,
      addressNetwork: "ethereum:main",
      addressCurrency: "ETH",
      amount: undefined,
    };
    expect(getScreens()).toEqual([...below, ["PromptOutputAddress", params]]);
  },
);

it.each([
  ["hello", false, { title: "Address copied, you can proceed with transaction", variant: "success" }],
  [
    "1BoatSLRHtKNngkdXEeobR76b53LETtpyT",
    true,
    { title: expect.stringContaining("Open the wallet"), variant: "danger" },
  ],
  [`matic:${ADDRESS}`, true, { title: expect.stringContaining("You do not have wallet"), variant: "danger" }],
])(
  "opens the scan history with a message if the scanned text %j doesn't lead to a send form",
  async (text, isAddress, message) => {
    const { handler, root, getScreens } = await openScanner("demo");
    // The result is independent of the form: a recognized address gives true even without a usable
    // wallet, while "hello" gives false.
    expect(await handler.handle(text)).toBe(isAddress);
    expect(root.flashMessage.getMessages()).toMatchObject([{ ...message, timeout: 6000 }]);
    expect(getScreens()).toEqual(["ShowWallet", "ListQrCodeHistory"]);
    expect(await root.addressHistoryRepository.getAll()).toMatchObject({ right: [{ address: text }] });
  },
);

it("ignores a second QR code while the first one is still being handled", async () => {
  const { handler, device, root, server, getScreens } = await openScanner("Ann");
  server.failNext("currencies.crypto.list");
  const first = handler.handle(ADDRESS);
  // Answers without waiting for the first scan, and leaves no message of its own.
  expect(await handler.handle("another")).toBe(false);
  expect(await first).toBe(true);
  expect(root.flashMessage.getMessages()).toMatchObject([{ title: "Can't connect to the remote service" }]);
  expect(getScreens()).toEqual(["ShowWallet", "ListQrCodeHistory"]);
  // A failing preferences store must not keep a scan from being accepted. The true result also
  // shows that the handler takes codes again after the first scan has ended.
  device.preferences.failure = { kind: "KEY_VALUE_STORE_SET_ERROR" };
  expect(await handler.handle(ADDRESS)).toBe(true);
});
